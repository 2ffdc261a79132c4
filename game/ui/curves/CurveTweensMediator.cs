/*
 * Starts its tweens side by side after an optional delay, and counts their callbacks to learn when
 * the last has ended. PlayAll goes through Start and RunLoop to PlayList, whose last callback
 * leads to FinishLoop; that one ends the run or sets a timer for the next round.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Plays several tweens together, once or again and again.</summary>
public sealed class CurveTweensMediator : Component
{
    private readonly Action _runLoop, _finishLoop;
    private Tween _startDelayTween, _betweenLoopTween;
    private int _completedLoops;

    public CurveTweensMediator()
    {
        _runLoop = RunLoop;
        _finishLoop = FinishLoop;
    }

    public List<CurveTweenBase> Tweens { get; init; } = [];
    public float StartDelay { get; init; }
    public bool Loop { get; init; }

    public int LoopCount { get; init; } = Tween.Endless;

    public float LoopDelay { get; init; }
    public bool PlayOnEnable { get; init; }

    public void PlayAll() => Start(_runLoop);

    /// <summary>Once.</summary>
    public void PlayAll(Action onComplete) => Start(() => PlayList(onComplete));

    public void StopAll()
    {
        _startDelayTween.Stop();
        _betweenLoopTween.Stop();
        // Stopped tweens do not call back, so the count of the running round never reaches 0 and
        // no further round follows.
        foreach (var tween in Tweens)
            if (tween.IsAlive()) tween.StopAnimation();
    }

    public void RestartAll()
    {
        StopAll();
        PlayAll();
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable) PlayAll();
    }

    private void Start(Action play)
    {
        // Only the timers are dropped here; a tween that still runs is replaced when it is played
        // again.
        _startDelayTween.Stop();
        _betweenLoopTween.Stop();
        _completedLoops = 0;
        if (StartDelay > 0) _startDelayTween = World.Tweens.Call(StartDelay, play).InRealTime().TiedTo(Object);
        else play();
    }

    private void PlayList(Action onComplete)
    {
        // Counted before the first one plays, because a tween may call back at once, as
        // UICurveEffectTween does without a Shine. A count that grew along the way could reach 0
        // too early.
        var left = Tweens.Count(static tween => tween.IsAlive());
        if (left == 0) onComplete();
        foreach (var tween in Tweens.ToArray())
            if (tween.IsAlive()) tween.PlayAnimation(() =>
            {
                if (--left == 0) onComplete();
            });
    }

    private void RunLoop() => PlayList(_finishLoop);

    private void FinishLoop()
    {
        _completedLoops++;
        // A count of 3 sets the timer after rounds 1 and 2 and ends after round 3. A negative
        // count has no end, and 0 still plays one round, as the check comes after it.
        if (!Loop || LoopCount >= 0 && _completedLoops >= LoopCount) return;
        // At least a frame, so that an empty list cannot hold up the game.
        _betweenLoopTween = World.Tweens.Call(LoopDelay, _runLoop).InRealTime().TiedTo(Object);
    }
}
