namespace GameCore.Gameplay.AI;

public sealed class ActorDespawner : Component, IActorDespawner
{
    private IPoolService _poolService = null!;

    public event Action<IActor>? OnDespawned;

    public void Despawn(IActor actor)
    {
        if (actor.Object.FindBelow<MountController>() is { Rider: IActor rider } seat)
        {
            seat.DismountImmediately();
            Leave(rider);
        }
        Leave(actor);
        OnDespawned?.Invoke(actor);
    }

    private void Leave(IActor actor)
    {
        if (actor is IItemHolderOwner owner)
            foreach (var item in owner.ItemHolder.RemoveAll()) _poolService.Despawn(item.Object);
        _poolService.Despawn(actor.Object);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
