/*
 * Sends an actor back to the pool, preceded by the rider found with it. Each has its hands emptied
 * first, and OnDespawned then fires once, for the actor passed in and not for the rider.
 */
namespace GameCore.Gameplay.AI;

public sealed class ActorDespawner : Component, IActorDespawner
{
    private IPoolService _poolService = null!;

    public event Action<IActor>? OnDespawned;

    public void Despawn(IActor actor)
    {
        var horse = actor as HorseActor;
        horse?.LeaveQueue(); // first, or its place would take the end of the ride for a step that is done
        var seat = actor.Object.FindBelow<MountController>();
        // A horse with an empty saddle still takes along the rider named in its context.
        var rider = seat?.Rider as IActor ?? horse?.Context.Rider;
        seat?.DismountImmediately();
        if (rider != null) Leave(rider);
        Leave(actor);
        OnDespawned?.Invoke(actor);
    }

    private void Leave(IActor actor)
    {
        if (actor is IItemHolderOwner { ItemHolder: var hands })
            while (hands.GetLastOrDefaultReservedSlot()?.Item is { } item) _poolService.Consume(item, hands, withAnimation: false);
        _poolService.Despawn(actor.Object);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
