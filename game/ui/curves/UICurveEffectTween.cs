/*
 * Restarts a shine, waits for its duration on a real-time timer, then stops it and calls back. A
 * new play or a stop cancels the timer, and with it the earlier callback.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>One gleam over its object.</summary>
public sealed class UICurveEffectTween : CurveTweenBase
{
    private const float Shortest = 0.01f;

    private Tween _completeTween;

    public Shine? Tweener { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        _completeTween.Stop();
        if (Tweener is not { } shine)
        {
            // With nothing to show it counts as finished, so a mediator's round is not held up.
            onComplete?.Invoke();
            return;
        }
        shine.Restart();
        _completeTween = World.Tweens.Call(Math.Max(shine.Duration, Shortest), () =>
        {
            shine.Stop();
            onComplete?.Invoke();
        }).InRealTime().TiedTo(Object);
    }

    protected override void OnStop()
    {
        _completeTween.Stop();
        Tweener?.Stop();
    }
}
