/*
 * Restarts an effect and reports its end by a timer of its own, reckoned from the effect's delay
 * and duration. Without an effect it reports at once, so that whoever waits goes on.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>One run of an effect, such as a gleam.</summary>
internal sealed class UICurveEffectTween : CurveTweenBase
{
    private const float Shortest = 0.01f;

    private Tween _completeTween;

    public EffectTweener? Tweener { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        // Otherwise the timer of an earlier run could still report in the middle of this one.
        _completeTween.Stop();
        if (Tweener is not { } effect)
        {
            onComplete?.Invoke();
            return;
        }
        effect.Restart();
        // A negative delay counts as 0 and a duration of 0 as 0.01 seconds.
        _completeTween = World.Tweens.Call(
            Math.Max(effect.Delay, 0) + Math.Max(effect.Duration, Shortest),
            () => onComplete?.Invoke()).InRealTime().TiedTo(Object);
    }

    protected override void OnStop()
    {
        _completeTween.Stop();
        Tweener?.Stop();
    }
}
