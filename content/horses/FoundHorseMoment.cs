using Content.Art.Effects;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The camera comes close to a horse that has been set free. It turns to the player and greets him, and he learns its name.</summary>
internal sealed class FoundHorseMoment(string name, SceneObject place, EffectArt effects) : MonoCommand
{
    private const float Approach = 0.9f, Lasts = 2.6f, Facing = 215;

    private static readonly Vector3 Breast = new(0, 1.3f, 0), CloseUp = new(0, 3, -5.2f);

    private ICameraController _camera = null!;

    public override void Execute() => World.Routines.Start(Show(), place);

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private IEnumerator<Wait> Show()
    {
        var (moment, isOver) = (place.Parent!.AddChild("Found"), false);
        moment.Position = place.Position + Breast;
        _camera.ShowCloseUp(moment, CloseUp, () => !isOver);
        place.TurnLocalTo(Angles.Turn(0, Facing, 0), Approach).With(Ease.InOutSine);
        yield return Wait.Seconds(Approach);
        place.FindBelow<BreedingHorse>()?.Object.FindBelow<Animator>()?.SetTrigger("Greet");
        moment.Add(Rejoicing.Over(name, wordsAt: new(0, -1.1f, -1.2f), effects).With(new Heard("whinny")));
        yield return Wait.Seconds(Lasts);
        isOver = true;
        yield return moment.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        moment.Destroy();
    }
}
