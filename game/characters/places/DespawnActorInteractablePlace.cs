namespace GameCore.Gameplay.Interactable;

/// <summary>The way out: whoever arrives is gone.</summary>
public sealed class DespawnActorInteractablePlace : ActorInteractablePlace
{
    public required IActorDespawner ActorDespawner { get; init; }

    public override void StartInteraction(IActor actor, Action? onCompleted)
    {
        base.StartInteraction(actor, null);
        onCompleted?.Invoke();
        ActorDespawner.Despawn(actor);
        InvokeInteractionCompleted();
        InteractingEntity = null;
    }
}
