namespace GameCore.Gameplay.AI;

/// <summary>Keeps shelves filled.</summary>
public sealed class CarrierAssistant : Assistant<CarrierAssistantContext>, IItemHolderOwner
{
    private bool _hasSeveralWares;

    public IItemHolder ItemHolder { get; private set; } = null!;

    /// <summary>The shelf that is being filled.</summary>
    public CarrierAssistantDestination? TargetHolder { get; set; }

    /// <summary>All that he came for has landed in his arms, and they take nothing more.</summary>
    public bool IsLoaded => ItemHolder.ItemFilter is { Any: false, Filters.Count: 0 } && ItemHolder.GetFirstOrDefaultHoldingSlot() == null;

    public bool HasMatchFor(CarrierAssistantDestination destination) => ItemHolder.TryGetLastReservedSlot(destination.Holder.ItemFilter, out _);

    /// <summary>
    /// Who carries several wares takes of one only what its shelf has room for, and keeps a place free for another: so nothing is left over that
    /// nobody needs.
    /// </summary>
    public bool HasEnoughFor(CarrierAssistantDestination destination)
    {
        if (!_hasSeveralWares || destination.Holder is not ItemHolder shelf) return false;
        var room = shelf.Slots.Count - shelf.GetItemsCount();
        return ItemHolder.GetItemCount(shelf.ItemFilter) >= Math.Min(room, ItemHolder.Slots.Count - 1);
    }

    /// <summary>Takes what a shelf needs, and nothing else that he passes.</summary>
    public void OpenArmsFor(CarrierAssistantDestination destination)
    {
        if (_hasSeveralWares) ItemHolder.SetItemFilter(false, destination.Holder.ItemFilter.Filters);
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
        _hasSeveralWares = itemHolder.ItemFilter.Filters.Count > 1;
    }
}
