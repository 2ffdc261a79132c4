/*
 * Fades a picture, a circle and a text together while the picture slides left and the circle
 * turns. The fade belongs to the movement of the base class, but the glide is a tween of its own,
 * started with each show and stopped when the object is switched off.
 */
namespace Kestrum.SceneFader;

/// <summary>A long picture that glides by.</summary>
public sealed class FaderScrollingAnimation : MovingFaderAnimation, IFrameStep
{
    private const float Slowness = 20; // how many fades long the picture takes

    private Tween _glide;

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
        // Hiding leaves the glide alone, so the picture does not halt while it fades.
        if (isShown) Glide();
    }

    protected override void Set(bool isShown) => FadeImage.Opacity = LoadingCircle.Opacity = LoadingTextCanvas.Opacity = isShown ? 1 : 0;

    protected override void OnDisabled() => _glide.Stop();

    /// <summary>It goes on while everything fades out.</summary>
    private void Glide()
    {
        // Two glides at once would pull the same picture to different places.
        _glide.Stop();
        // Without a sprite the width is 0, so neither picture nor circle moves.
        var width = FadeImage.Sprite?.Width ?? 0;
        // A fade of 0.5 seconds gives a glide of 10.
        var seconds = FadeTime * Slowness;
        _glide = World.Tweens.Sequence()
            .Append(FadeImage.Rectangle.PositionTo(new(-width, 0), seconds).From(Vector3.Zero).With(Ease.Linear))
            .Join(LoadingCircle.Object.TurnBy(new(0, 0, -width), seconds).With(Ease.Linear))
            .Tween.InRealTime();
    }
}
