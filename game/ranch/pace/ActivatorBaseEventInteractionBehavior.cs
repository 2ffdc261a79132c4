/*
 * Runs through Events in order, activating or deactivating them all as IsActivate says, and
 * completes in the same call without waiting for any effect.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Switches things of the scene on or off.</summary>
public sealed class ActivatorBaseEventInteractionBehavior : InteractionBehaviorBase
{
    public BaseEvent[] Events { get; init; } = [];
    public bool IsActivate { get; init; }

    public override void StartInteraction()
    {
        foreach (var one in Events)
            if (IsActivate) one.Activate();
            else one.Deactivate();
        CompleteInteraction();
    }
}
