/*
 * Fades a group in and out, while each frame turns the circle and updates the dots of the text.
 * Both follow real time, so they do not depend on frame length.
 */
namespace Kestrum.SceneFader;

/// <summary>A dark sheet with a turning circle.</summary>
public sealed class FaderBlackScreenAnimation : MovingFaderAnimation, IFrameStep
{
    public required Group Content { get; init; }
    public required SceneObject Circle { get; init; }
    public required LoadingText LoadingText { get; init; }
    public float FadeTime { get; init; } = 0.5f;
    public Easing FadeEase { get; init; } = Ease.Linear;
    public float CircleRotateTime { get; init; } = 5;

    void IFrameStep.FrameStep(float seconds)
    {
        LoadingText.Update();
        // Only the fraction of a turn counts: after 6 seconds at 5 a turn, 1.2 becomes 0.2. It is
        // taken before the cast to float, which keeps it precise on a long run.
        Circle.LocalRotation = Angles.Turn(0, 0, -Angles.PerTurn * (float)(World.Clock.RealTime / CircleRotateTime % 1));
    }

    protected override void Move(Sequence movement, bool isShown) => movement.Append(Content.FadeTo(isShown ? 1 : 0, FadeTime).With(FadeEase));

    protected override void Set(bool isShown) => Content.Opacity = isShown ? 1 : 0;

    protected override void OnEndShow()
    {
        SetAtOnce(isShown: true);
        base.OnEndShow();
    }
}
