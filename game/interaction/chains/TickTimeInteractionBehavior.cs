namespace GameModules.InteractableSystem;

/// <summary>A step that takes a set time.</summary>
public abstract class TickTimeInteractionBehavior : InteractionBehaviorBase
{
    private Routine _timer;
    private IEnumerable<Wait>? _tick;
    private float _elapsed;

    /// <summary>Seconds of game time.</summary>
    public float Time { get; init; }

    protected float Left => Time - _elapsed;

    /// <summary>Otherwise the time stands still.</summary>
    protected virtual bool IsTimePassing => true;

    public override void StartInteraction() => StartTickTime();

    public override void InterruptInteraction() => StopTickTime();

    protected void StartTickTime() => World.Routines.Replace(ref _timer, _tick ??= Tick(), Object);

    protected void StopTickTime() => _timer.Stop();

    protected virtual void OnCompleteTimer() => CompleteInteraction();

    /// <summary>Comes every frame, with the share of the time that has passed.</summary>
    protected virtual void OnProgressChanged(float progress) { }

    private IEnumerable<Wait> Tick()
    {
        for (_elapsed = 0; _elapsed < Time;)
        {
            if (IsTimePassing) _elapsed += World.Clock.Delta;
            OnProgressChanged(Math.Clamp(_elapsed / Time, 0, 1));
            yield return Wait.Frame;
        }
        OnCompleteTimer();
    }
}
