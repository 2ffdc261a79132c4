namespace GameModules.InteractableSystem;

/// <summary>A step that takes a set time.</summary>
public abstract class TickTimeInteractionBehavior : InteractionBehaviorBase
{
    private Routine _timer;
    private IEnumerable<Wait>? _tick;

    /// <summary>Seconds of game time.</summary>
    public float Time { get; init; }

    public override void StartInteraction() => StartTickTime();

    public override void InterruptInteraction() => StopTickTime();

    protected void StartTickTime() => World.Routines.Replace(ref _timer, _tick ??= Tick(), Object);

    protected void StopTickTime() => _timer.Stop();

    protected virtual void OnCompleteTimer() => CompleteInteraction();

    /// <summary>Comes every frame, with the share of the time that has passed.</summary>
    protected virtual void OnProgressChanged(float progress) { }

    private IEnumerable<Wait> Tick()
    {
        for (var elapsed = 0f; elapsed < Time;)
        {
            elapsed += World.Clock.Delta;
            OnProgressChanged(Math.Clamp(elapsed / Time, 0, 1));
            yield return Wait.Frame;
        }
        OnCompleteTimer();
    }
}
