/*
 * Fades a dark sheet in and out in real time, while a circle turns on it and its text is updated
 * at each frame step. Play does this gradually and Set at once; both stop a running fade first, so
 * that it cannot overwrite the new opacity.
 */
namespace Kestrum.SceneFader;

/// <summary>A dark sheet with a turning circle.</summary>
public sealed class FaderBlackScreenAnimation : MovingFaderAnimation, IFrameStep
{
    private Tween _fade, _turn;

    public required Group Content { get; init; }
    public required SceneObject Circle { get; init; }
    public required LoadingText LoadingText { get; init; }
    public float FadeTime { get; init; } = 0.5f;
    public Easing FadeEase { get; init; } = Ease.Linear;
    public float CircleRotateTime { get; init; } = 5;

    void IFrameStep.FrameStep(float seconds) => LoadingText.Update();

    protected override void Play(bool isShown)
    {
        _fade.Stop();
        _fade = Content.FadeTo(isShown ? 1 : 0, FadeTime).With(FadeEase).InRealTime();
        // The circle goes on turning while the sheet fades out, and stops only when the fade is
        // complete.
        if (!isShown) _fade.OnComplete(_turn.Stop);
        else _turn = Circle.TurnBy(new(0, 0, -Angles.PerTurn), CircleRotateTime).With(Ease.Linear).Loop(-1).InRealTime();
    }

    protected override void Set(bool isShown)
    {
        _fade.Stop();
        Content.Opacity = isShown ? 1 : 0;
    }
}
