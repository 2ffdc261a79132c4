/*
 * Starts all parallel chains and counts their completions down to zero. The chains share one
 * handler, attached at the start and detached on completion or interruption, so that a later run
 * does not count twice.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Runs several chains side by side and goes on when the last one has ended.</summary>
public sealed class WaitAllInteractionBehavior : InteractionBehaviorBase
{
    private Action? _chainCompleted;
    private int _waitingChainsCount;

    public InteractionChain[] ParallelChains { get; init; } = [];

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        foreach (var chain in ParallelChains) chain.Initialize(place);
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var chain in ParallelChains) chain.Dispose();
    }

    public override void StartInteraction()
    {
        foreach (var chain in ParallelChains) chain.OnCompleted += _chainCompleted ??= ChainCompleted;
        // Set before any chain starts, because a chain may end inside StartExecution. Three chains
        // count 3, 2, 1, 0, and the last completes the step.
        _waitingChainsCount = ParallelChains.Length;
        foreach (var chain in ParallelChains) chain.StartExecution();
        // Without chains no event would ever bring the count to zero.
        if (ParallelChains.Length == 0) CompleteInteraction();
    }

    public override void DoCompleteInteraction() => StopListening();

    public override void InterruptInteraction()
    {
        // Detached before stopping, so a completion raised by StopExecution is not counted.
        StopListening();
        foreach (var chain in ParallelChains) chain.StopExecution();
    }

    private void StopListening()
    {
        foreach (var chain in ParallelChains) chain.OnCompleted -= _chainCompleted;
    }

    private void ChainCompleted()
    {
        if (--_waitingChainsCount == 0) CompleteInteraction();
    }
}
