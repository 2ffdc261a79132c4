/*
 * Plays a small scene of the selected horse on a card. The constructor only builds the card;
 * `Begin` makes a studio world, copies the preview horse into it and chooses the action, its pause
 * and the words. From then on `FrameStep` repeats the action and moves the studio forward, until
 * `OnDestroyed` disposes of it.
 */
using Content.Films;
using Content.Horses;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>Who asks for petting or brushing sees just that while the clock runs: his own horse, and how it enjoys it.</summary>
internal sealed class CareFilm : Component, IInterludeFilm, IFrameStep
{
    private const float Width = 1180, Height = 700, Picture = 900, Lowered = -10;

    private readonly Image _picture = new();
    private readonly Text _words = Label("", Lead).Get<Text>();
    private World? _studio;
    private Action? _care;
    private float _pause, _untilNext;

    public CareFilm()
    {
        var horse = Box().Size(Picture, Picture).At(0.5f, 0.5f, 0, Lowered).With(_picture);
        var stage = Box(horse).Size(Width, Height).With(new Crop()).On(static (brush, box) => brush.Stage(box, Honey));
        Page = Column(Gap, stage, _words.Object).Pad(44, 44, 44, 36).At(0.5f, 0.5f, 0, 90).OnCard().Comes(Motions.Pop).Named("care_film");
    }

    public SceneObject Page { get; }

    /// <summary>The game stands still meanwhile, so the horse stands in a world of its own.</summary>
    public bool Begin(string placement)
    {
        // Refuses before anything is made, so `_studio` stays null and the frame steps do nothing.
        if (World.Find<StablesUI>()?.SelectedHorse is not { } horse || placement is not ("PetHorse" or "BrushHorse")) return false;
        _studio = Filming.StudioOf(World);
        // The studio has a container of its own, so it is lent the game's audio service before the
        // horse is copied with that container.
        _studio.Container.BindExisting(World.Container.Get<IAudioService>());
        var game = World.Container;
        var shown = game.Get<StablePreview>().Template.Copy(_studio.Container, _studio.Lasting).Get<StablePreviewHorse>();
        shown.ApplyVisual(horse.Personal.GrownStage, game.Get<IHorseStyleGeneratorService>().GenerateStyleFrom(horse));
        _picture.Sprite = Sprite.Of("Care", shown.RenderTexture);

        var isPetting = placement == "PetHorse";
        _care = isPetting ? shown.InteractPet : shown.InteractWash;
        _pause = isPetting ? 2.6f : 3.1f;
        _words.Value = isPetting ? $"{horse.Personal.Name} leans into your hand." : $"{horse.Personal.Name} shines more with every stroke.";
        return true;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (_studio == null) return;
        // Counts real time, since the game's own stands still. `_untilNext` starts at zero, so the
        // first stroke comes with the first step after `Begin`, and the next ones 2.6 or 3.1
        // seconds apart, rounded up to a frame.
        _untilNext -= World.Clock.RealDelta;
        if (_untilNext <= 0)
        {
            _untilNext = _pause;
            _care!();
        }
        _studio.Step(World.Clock.RealDelta);
    }

    protected override void OnDestroyed() => _studio?.Dispose();
}
