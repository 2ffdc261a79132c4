namespace GameCore.Gameplay.AI;

/// <summary>Keeps shelves filled.</summary>
public sealed class CarrierAssistant : Actor, IItemHolderOwner
{
    private NavMeshNavigator _navMeshNavigator = null!;

    public IItemHolder ItemHolder { get; private set; } = null!;

    public CarrierAssistantContext Context { get; private set; } = null!;

    /// <summary>The shelf that is being filled.</summary>
    public CarrierAssistantDestination? TargetHolder { get; set; }

    public override bool IsMoving => _navMeshNavigator.Velocity > 0.01f;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (CarrierAssistantContext)context;
        TargetHolder = null;
        Enter<FindWorkplaceCarrierAssistantState>();
    }

    public bool HasMatchFor(CarrierAssistantDestination destination) => ItemHolder.TryGetLastReservedSlot(destination.Holder.ItemFilter, out _);

    [Inject]
    private void Construct(NavMeshNavigator navMeshNavigator, IItemHolder itemHolder) => (_navMeshNavigator, ItemHolder) = (navMeshNavigator, itemHolder);
}
