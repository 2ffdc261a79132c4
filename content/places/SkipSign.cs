using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Places;

/// <summary>While a foal has the picture to itself, a button leads on to what comes of it.</summary>
internal sealed class SkipSign(FoalShow show) : Component, IFrameStep
{
    private const float SecondThought = 1; // seconds, in which a key still means what was there before

    private SceneObject _sign = null!;
    private float _shown;

    void IFrameStep.FrameStep(float seconds)
    {
        _shown = show.IsPlaying ? _shown + seconds : 0;
        _sign.Active = _shown > SecondThought;
    }

    protected override void OnStarted()
    {
        var key = Box().Size(110, 44).On(static (brush, box) => brush.KeyCap(box, "Space", isDown: false));
        var button = Pressable(Cream, Round, Row(Near, Label("Skip", On(Cream, 40)), key)).Pad(24, 12, 24, 12).AsButton("skip_foal");
        button.With(new Shortcut(Key.Space), new Shortcut(Key.Escape));
        button.Get<BaseButtonUI>().OnClicked += show.Skip;
        _sign = Object.Add(Box(button.At(1, 1, -Margin, -34)).Named("Skip sign").Full().With(new Canvas { Order = ScreenOrder.Messages })).Off();
    }
}
