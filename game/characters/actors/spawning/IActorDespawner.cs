namespace GameModules.InteractableSystem;

/// <summary>Takes actors out of the scene, together with what they carry.</summary>
public interface IActorDespawner
{
    event Action<IActor>? OnDespawned;

    void Despawn(IActor actor);
}
