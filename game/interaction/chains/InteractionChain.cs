namespace GameModules.InteractableSystem;

/// <summary>Runs steps one after the other; each begins when the one before it says that it is done.</summary>
public sealed class InteractionChain(params IReadOnlyList<InteractionBehaviorBase> behaviors) : IDisposable
{
    private InteractionBehaviorBase? _current;
    private int _next;

    /// <summary>The chain is back at its start by then, so a listener may start it again.</summary>
    public event Action? OnCompleted;

    public bool IsRunning => _current.IsAlive();

    public bool IsChainCompleted => _next >= behaviors.Count;

    public string CurrentBehaviorName => IsRunning ? _current!.GetType().Name : "None";

    /// <summary>Made once: steps follow each other all the time.</summary>
    private Action<InteractionBehaviorBase> Listener => field ??= StepCompleted;

    public void Initialize(IInteractablePlace place)
    {
        foreach (var step in behaviors) step.Initialize(place);
    }

    public void Dispose()
    {
        foreach (var step in behaviors) step.Dispose();
    }

    /// <summary>Does nothing while the chain runs, so that a second guest cannot push the first one's step on.</summary>
    public void StartExecution()
    {
        if (!IsRunning) GoOn();
    }

    public void StopExecution()
    {
        var interrupted = _current;
        Restart();
        if (!interrupted.IsAlive()) return;
        interrupted.OnCompletedInteraction -= Listener;
        interrupted.DoInterruptInteraction();
    }

    /// <summary>Back to the first step, for a chain that does not run.</summary>
    public void Restart()
    {
        _current = null;
        _next = 0;
    }

    private void GoOn()
    {
        if (IsChainCompleted)
        {
            Restart();
            OnCompleted?.Invoke();
            return;
        }
        _current = behaviors[_next++];
        _current.OnCompletedInteraction += Listener;
        _current.DoInteraction();
    }

    private void StepCompleted(InteractionBehaviorBase step)
    {
        step.OnCompletedInteraction -= Listener;
        step.DoCompleteInteraction();
        if (step == _current) GoOn(); // its clearing up may have stopped the chain
    }
}
