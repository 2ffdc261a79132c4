namespace GameCore.Gameplay.AI;

/// <summary>A guest: queues, is served, pays, and goes on to the next place.</summary>
public sealed class CustomerActor : Actor, IItemHolderOwner, IRvActor, IPayerActor
{
    /// <summary>How many times the usual amount such a guest pays.</summary>
    public float AuthoredRewardMultiply { get; init; } = 1;

    public float RewardMultiply { get; set; }

    public CustomerActorContext Context { get; private set; } = null!;

    /// <summary>The place in whose queue they are.</summary>
    public ActorInteractablePlace? Destination { get; private set; }

    public IActorSlot? TargetSlot { get; private set; }

    public bool IsReward { get; set; }

    public VipRvState VipState { get; set; }

    public IItemHolder ItemHolder { get; private set; } = null!;

    public CustomerVisualController VisualController { get; private set; } = null!;

    public NavMeshNavigator NavMeshNavigator { get; private set; } = null!;

    /// <summary>To areas that wait for a stop, guests always stand.</summary>
    public override bool IsMoving => false;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (CustomerActorContext)context;
        RewardMultiply = AuthoredRewardMultiply;
        (IsReward, VipState) = (false, VipRvState.Waiting);
        Enter<FindNextDestinationCustomerActorState>();
    }

    /// <summary>Gives up the spot in the old queue and takes one in another, or further ahead.</summary>
    public void Queue(ActorInteractablePlace place, IActorSlot slot)
    {
        LeaveQueue();
        (Destination, TargetSlot) = (place, slot);
        slot.Reserve(this);
    }

    public void LeaveQueue()
    {
        var slot = TargetSlot;
        (Destination, TargetSlot) = (null, null);
        AINavigation.Leave(slot);
    }

    public override void OnDespawn()
    {
        LeaveQueue();
        base.OnDespawn();
    }

    [Inject]
    private void Construct(NavMeshNavigator navigator, CustomerVisualController visualController, IItemHolder itemHolder) =>
        (NavMeshNavigator, VisualController, ItemHolder) = (navigator, visualController, itemHolder);
}
