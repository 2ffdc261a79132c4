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

    protected override void Play(bool isShown)
    {
        var opacity = isShown ? 1 : 0;
        FadeImage.FadeTo(opacity, FadeTime).With(FadeEase).InRealTime();
        LoadingCircle.FadeTo(opacity, FadeTime).InRealTime();
        LoadingTextCanvas.FadeTo(opacity, FadeTime).InRealTime();
        if (!isShown) return;
        var (picture, width) = (FadeImage.Rectangle, FadeImage.Sprite?.Width ?? 0);
        picture.Object.StopTweens();
        World.Tweens.StopAll(picture);
        picture.Position = default;
        picture.PositionTo(new(-width, 0), FadeTime * Slowness).With(Ease.Linear).InRealTime();
        LoadingCircle.Object.TurnBy(new(0, 0, -width), FadeTime * Slowness).With(Ease.Linear).InRealTime();
    }

    protected override void Set(bool isShown) => FadeImage.Opacity = LoadingCircle.Opacity = LoadingTextCanvas.Opacity = isShown ? 1 : 0;
}
