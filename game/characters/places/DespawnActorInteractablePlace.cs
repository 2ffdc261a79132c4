/*
 * Removes each actor as soon as it enters a slot: the base class raises OnEntered, and Leave
 * passes the actor to StartInteraction.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>The way out: whoever arrives is gone, and nobody queues for it.</summary>
public sealed class DespawnActorInteractablePlace : ActorInteractablePlace
{
    public required IActorDespawner ActorDespawner { get; init; }

    public override void StartInteraction(IActor actor, Action? onCompleted)
    {
        // The base gets null because the callback is called directly below, before the actor is
        // despawned, and must not be kept for a second call.
        base.StartInteraction(actor, null);
        onCompleted?.Invoke();
        ActorDespawner.Despawn(actor);
        InvokeInteractionCompleted();
        InteractingEntity = null;
    }

    protected override void Subscribe()
    {
        base.Subscribe();
        OnEntered += Leave;
    }

    protected override void Unsubscribe()
    {
        base.Unsubscribe();
        OnEntered -= Leave;
    }

    private void Leave(ActorInteractablePlace place, ActorInteractablePlaceEventArgs args)
    {
        if (args.Actor != null) StartInteraction(args.Actor, null);
    }
}
