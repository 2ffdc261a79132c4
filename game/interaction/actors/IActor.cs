namespace GameModules.InteractableSystem;

/// <summary>A figure that the player does not steer.</summary>
public interface IActor : IInteractionEntity, IMovableObject, IPoolable
{
    void Initialize(IActorContext context);

    event Action<IActor>? OnSpawned;

    event Action<IActor>? OnDespawned;
}
