namespace GameModules.InteractableSystem;

/// <summary>
/// One step of what happens at a place. It is started once for each pass of its chain and says itself when it is done, at once
/// or later; whatever it has begun it takes back when it is interrupted.
/// </summary>
public abstract class InteractionBehaviorBase : Component, IDisposable
{
    private readonly Listeners<Action<InteractionBehaviorBase>> _completed = new();

    public event Action<InteractionBehaviorBase>? OnStartedInteraction, OnInterruptedInteraction;

    public event Action<InteractionBehaviorBase>? OnCompletedInteraction { add => _completed.Add(value); remove => _completed.Remove(value); }

    /// <summary>The place that it works for, from <see cref="Initialize"/> on.</summary>
    protected IInteractablePlace InteractablePlace { get; private set; } = null!;

    /// <summary><see cref="CompleteInteraction"/> as a listener, made once.</summary>
    protected Action Completion => field ??= CompleteInteraction;

    public virtual void Initialize(IInteractablePlace place) => InteractablePlace = place;

    /// <summary>The place is gone. Nothing that the step has begun outlives it.</summary>
    public virtual void Dispose()
    {
        InterruptInteraction();
        GC.SuppressFinalize(this);
    }

    public abstract void StartInteraction();

    public virtual void InterruptInteraction() { }

    /// <summary>Clears up after the step has completed.</summary>
    public virtual void DoCompleteInteraction() { }

    public void CompleteInteraction()
    {
        foreach (var listener in _completed) listener(this);
    }

    public void DoInteraction()
    {
        StartInteraction();
        OnStartedInteraction?.Invoke(this);
    }

    public void DoInterruptInteraction()
    {
        InterruptInteraction();
        OnInterruptedInteraction?.Invoke(this);
    }
}
