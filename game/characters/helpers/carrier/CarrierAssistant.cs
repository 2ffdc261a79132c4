namespace GameCore.Gameplay.AI;

/// <summary>Keeps shelves filled.</summary>
public sealed class CarrierAssistant : Assistant<CarrierAssistantContext>, IItemHolderOwner
{
    public IItemHolder ItemHolder { get; private set; } = null!;

    public bool HasSeveralWares { get; private set; }

    /// <summary>The shelf that is being filled.</summary>
    public CarrierAssistantDestination? TargetHolder { get; set; }

    /// <summary>All that he came for has landed in his arms, and they take nothing more.</summary>
    public bool IsLoaded => ItemHolder.ItemFilter is { Any: false, Filters.Count: 0 } && ItemHolder.GetFirstOrDefaultHoldingSlot() == null;

    public bool HasMatchFor(CarrierAssistantDestination destination) => ItemHolder.TryGetLastReservedSlot(destination.Holder.ItemFilter, out _);

    /// <summary>
    /// Who carries several wares takes of one only what its shelf has room for, and keeps a place free for another: so nothing is left over that
    /// nobody needs.
    /// </summary>
    public bool HasEnoughFor(CarrierAssistantDestination destination) =>
        HasSeveralWares && ItemHolder.GetItemCount(destination.Holder.ItemFilter) >= Math.Min(destination.Room, ItemHolder.Slots.Count - 1);

    /// <summary>Takes what a shelf needs, and nothing else that he passes.</summary>
    public void OpenArmsFor(CarrierAssistantDestination destination)
    {
        if (HasSeveralWares) ItemHolder.SetItemFilter(false, destination.Holder.ItemFilter.Filters);
    }

    /// <summary>Takes nothing more, wherever he stands.</summary>
    public void CloseArms() => ItemHolder.SetItemFilter(false, []);

    protected override void BeginWork()
    {
        TargetHolder = null;
        Enter<FindWorkplaceCarrierAssistantState>();
    }

    [Inject]
    private void Construct(IItemHolder itemHolder)
    {
        ItemHolder = itemHolder;
        HasSeveralWares = itemHolder.ItemFilter.Filters.Count > 1;
    }
}
