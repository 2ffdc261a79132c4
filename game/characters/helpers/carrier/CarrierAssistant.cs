namespace GameCore.Gameplay.AI;

/// <summary>Keeps shelves filled.</summary>
public sealed class CarrierAssistant : Assistant<CarrierAssistantContext>, IItemHolderOwner
{
    private readonly List<ItemData> _wanted = [];
    private ItemData[] _wares = [];

    public IItemHolder ItemHolder { get; private set; } = null!;

    public bool HasSeveralWares => _wares.Length > 1;

    /// <summary>The shelf that is being filled.</summary>
    public CarrierAssistantDestination? TargetHolder { get; set; }

    /// <summary>All that he came for has landed in his arms, and they take nothing more.</summary>
    public bool IsLoaded => ItemHolder.ItemFilter is { Any: false, Filters.Count: 0 } && ItemHolder.GetFirstOrDefaultHoldingSlot() == null;

    /// <summary>A shelf has room, and there is nothing to put there.</summary>
    public bool IsWaitingForGoods => TargetHolder is { } shelf && !HasMatchFor(shelf) && Context.FindSpawner(shelf) == null;

    public bool HasMatchFor(CarrierAssistantDestination destination) => ItemHolder.TryGetLastReservedSlot(destination.Holder.ItemFilter, out _);

    /// <summary>
    /// Who carries several wares takes of one only what its shelf has room for, and keeps a place free for another: so nothing is left over that
    /// nobody needs.
    /// </summary>
    public bool HasEnoughFor(CarrierAssistantDestination destination) =>
        HasSeveralWares && ItemHolder.GetItemCount(destination.Holder.ItemFilter) >= Math.Min(destination.Room, ItemHolder.Slots.Count - 1);

    /// <summary>Takes those of his wares that a shelf needs, and nothing else that he passes.</summary>
    public void OpenArmsFor(CarrierAssistantDestination destination)
    {
        if (!HasSeveralWares) return;
        _wanted.Clear();
        foreach (var ware in _wares)
            if (destination.Holder.ItemFilter.ContainsFilter(ware.UniqueID)) _wanted.Add(ware);
        ItemHolder.SetItemFilter(false, _wanted);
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
        _wares = [.. itemHolder.ItemFilter.Filters];
    }
}
