namespace GameCore.Gameplay.AI;

/// <summary>Keeps shelves filled.</summary>
public sealed class CarrierAssistant : Assistant<CarrierAssistantContext>, IItemHolderOwner
{
    public IItemHolder ItemHolder { get; private set; } = null!;

    /// <summary>The shelf that is being filled.</summary>
    public CarrierAssistantDestination? TargetHolder { get; set; }

    public bool HasMatchFor(CarrierAssistantDestination destination) => ItemHolder.TryGetLastReservedSlot(destination.Holder.ItemFilter, out _);

    protected override void BeginWork()
    {
        TargetHolder = null;
        Enter<FindWorkplaceCarrierAssistantState>();
    }

    [Inject]
    private void Construct(IItemHolder itemHolder) => ItemHolder = itemHolder;
}
