/*
 * Fades a text in and out without end while the component is enabled, beginning at zero opacity
 * each time.
 */
namespace Kestrum.UI;

/// <summary>A text that comes and goes like a breath.</summary>
public sealed class FadingText : Component
{
    private Tween _tween;

    public Text? Text { get; init; }
    public float Duration { get; init; } = 1;
    public Ease Ease { get; init; } = Ease.Linear;

    public void StopAnimation() => _tween.Stop();

    protected override void OnEnabled()
    {
        StopAnimation();
        // With no text given, the one on this object is used.
        var text = Text ?? Object.Get<Text>();
        text.Opacity = 0;
        // Duration is one way only, so at 1 second a whole breath takes 2.
        _tween = text.FadeTo(1, Duration).With(Ease).Loop(Tween.Endless, LoopType.Yoyo);
    }

    protected override void OnDisabled() => StopAnimation();
}
