namespace GameCore.Gameplay.AI;

/// <summary>An actor that stands in the queues of places.</summary>
/// <typeparam name="TDestination">What it knows of the place that it goes to.</typeparam>
public abstract class QueueingActor<TDestination> : Actor where TDestination : class
{
    /// <summary>The place in whose queue it is.</summary>
    public TDestination? Destination { get; private set; }

    public IActorSlot? TargetSlot { get; private set; }

    /// <summary>Gives up the spot in the old queue and takes one in another, or further ahead.</summary>
    public void Queue(TDestination destination, IActorSlot slot)
    {
        LeaveQueue();
        Destination = destination;
        TargetSlot = slot;
        slot.Reserve(this);
    }

    /// <summary>Neither spot is free in between, so nobody else is called up.</summary>
    public void ChangeSpotsWith(QueueingActor<TDestination> other)
    {
        (TargetSlot, other.TargetSlot) = (other.TargetSlot, TargetSlot);
        TargetSlot!.Reserve(this);
        other.TargetSlot!.Reserve(other);
    }

    /// <summary>Whatever the place is doing with the actor ends with it.</summary>
    public void LeaveQueue()
    {
        var slot = TargetSlot;
        Destination = null;
        TargetSlot = null;
        AINavigation.Leave(slot);
    }

    public override void OnDespawn()
    {
        LeaveQueue();
        base.OnDespawn();
    }
}
