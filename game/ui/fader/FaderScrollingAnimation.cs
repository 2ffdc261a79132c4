/*
 * Fades picture, circle and text together, and on a show also moves the picture and turns the
 * circle in the same sequence, long after the fade is over.
 */
namespace Kestrum.SceneFader;

/// <summary>A long picture that glides by.</summary>
public sealed class FaderScrollingAnimation : MovingFaderAnimation, IFrameStep
{
    private const float Slowness = 20; // how many fades long the picture takes

    public required Image FadeImage { get; init; }
    public required Graphic LoadingCircle { get; init; }
    public required Group LoadingTextCanvas { get; init; }
    public required LoadingText LoadingText { get; init; }
    public float FadeTime { get; init; } = 0.5f;
    public Easing FadeEase { get; init; } = Ease.Linear;

    void IFrameStep.FrameStep(float seconds) => LoadingText.Update();

    protected override void Move(Sequence movement, bool isShown)
    {
        var opacity = isShown ? 1 : 0;
        movement.Insert(0, FadeImage.FadeTo(opacity, FadeTime).With(FadeEase))
            .Insert(0, LoadingCircle.FadeTo(opacity, FadeTime)).Insert(0, LoadingTextCanvas.FadeTo(opacity, FadeTime));
        // A hide only fades; picture and circle stay where the stopped show left them.
        if (!isShown) return;
        var width = FadeImage.Sprite?.Width ?? 0;
        // With a fade of 0.5 the glide takes 10 seconds. From puts the picture back to its start,
        // and without a sprite the width is 0, so nothing moves.
        movement.Insert(0, FadeImage.Rectangle.PositionTo(new(-width, 0), FadeTime * Slowness).From(Vector3.Zero).With(Ease.Linear))
            .Insert(0, LoadingCircle.Object.TurnBy(new(0, 0, -width), FadeTime * Slowness).With(Ease.Linear));
    }

    protected override void Set(bool isShown) => FadeImage.Opacity = LoadingCircle.Opacity = LoadingTextCanvas.Opacity = isShown ? 1 : 0;
}
