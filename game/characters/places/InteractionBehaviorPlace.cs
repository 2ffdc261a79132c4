/*
 * Starts its chain when an entity enters the area, and reports the chain's completion as its own.
 * Enabling and disabling attach and detach the same three handlers, so they have to stay in pairs.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Runs its chain for whoever comes into its area.</summary>
public sealed class InteractionBehaviorPlace : InteractablePlace
{
    public required InteractableArea InteractableArea { get; init; }

    public InteractionChain InteractionChain { get; init; } = new();

    public void StartInteraction() => InteractionChain.StartExecution();

    protected override void OnStarted() => InteractionChain.Initialize(this);

    protected override void OnDestroyed() => InteractionChain.Dispose();

    protected override void OnEnabled()
    {
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Exit;
        InteractionChain.OnCompleted += InvokeInteractionCompleted;
    }

    protected override void OnDisabled()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Exit;
        InteractionChain.OnCompleted -= InvokeInteractionCompleted;
    }

    private void Enter(IInteractionEntity entity)
    {
        // Set before the chain starts, so that its first step already finds the entity.
        InteractingEntity = entity;
        StartInteraction();
    }

    /// <summary>
    /// Leaving only clears the entity; the chain is not stopped here.
    /// </summary>
    private void Exit(IInteractionEntity entity) => InteractingEntity = null;
}
