namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// Where a place takes items in or gives them out: whoever stands in its area hands over, or is handed, one item after another.
/// </summary>
public sealed class ItemTransferMediator : Component, IItemHolderOwner
{
    private readonly Dictionary<IInteractionEntity, Transfer> _transfers = new(4);
    private bool? _isAreaShown;

    public string ID { get; init; } = "";
    public TransferType Type { get; init; }

    /// <summary>Hides the area while there is nothing to take, or no room.</summary>
    public bool ControlAreaByHolderState { get; init; }

    public required InteractableArea InteractableArea { get; init; }
    public required ItemTransmitter Transmitter { get; init; }
    public required IItemHolder ItemHolder { get; init; }

    public event Action<IInteractionEntity>? OnEntityStartInteract, OnEntityStopInteract;

    private Spares<Transfer> SpareTransfers => field ??= new(() => new(Transmitter));

    /// <summary>Whether the player can fetch such goods here.</summary>
    public bool Supplies(ItemFilter goods) => Type == TransferType.Output && InteractableArea.InteractionEntityType.HasFlag(InteractionEntityType.Player)
        && ItemFilter.Compare(ItemHolder.ItemFilter, goods, ignoreAny: true);

    /// <summary>Whether any of this load belongs here, be the shelf full or not.</summary>
    public bool Wants(IItemHolder load)
    {
        if (Type != TransferType.Input) return false;
        for (var i = 0; i < load.Slots.Count; i++) // asked in each frame
            if (load.Slots[i].Item is { } item && ItemHolder.ItemFilter.ContainsFilter(item.ItemData.UniqueID)) return true;
        return false;
    }

    /// <summary>Whoever comes here with that load has come to hand it over: it has room for some, and is no trash can.</summary>
    public bool IsMeantFor(IItemHolder load) =>
        !ItemHolder.ItemFilter.Any && !ItemHolder.IsFull && InteractableArea.IsInteractionEnabled && Wants(load);

    public void Interact(IInteractionEntity entity)
    {
        if (_transfers.ContainsKey(entity)) return;
        if (entity is not IItemHolderOwner owner)
        {
            var isPassing = entity.Interactor.EntityType == InteractionEntityType.Assistant; // a helper of another trade may stop here
            if (!isPassing) World.Log.Warning($"[ItemTransferMediator] Entity '{entity.Object.Name}' is NOT IItemHolderOwner");
            return;
        }
        var transfer = SpareTransfers.Take();
        (transfer.Route.From, transfer.Route.To) = Type == TransferType.Input ? (owner.ItemHolder, ItemHolder) : (ItemHolder, owner.ItemHolder);
        World.Routines.Replace(ref transfer.Routine, transfer.Steps, Object);
        _transfers[entity] = transfer;
        OnEntityStartInteract?.Invoke(entity);
    }

    public void StopInteract(IInteractionEntity entity)
    {
        if (!_transfers.Remove(entity, out var transfer)) return;
        transfer.Routine.Stop();
        SpareTransfers.GiveBack(transfer);
        OnEntityStopInteract?.Invoke(entity);
    }

    public void RefreshAreaState()
    {
        var isUseful = Type == TransferType.Output ? !ItemHolder.IsEmpty : !ItemHolder.IsFull;
        if (!ControlAreaByHolderState || _isAreaShown == isUseful) return;
        _isAreaShown = isUseful;
        if (isUseful) InteractableArea.Show();
        else InteractableArea.Hide();
    }

    protected override void OnStarted()
    {
        InteractableArea.OnAreaEnter += Interact;
        InteractableArea.OnAreaExit += StopInteract;
        ItemHolder.OnFirstReserved += HolderChanged;
        ItemHolder.OnUnreserved += HolderChanged; // a machine that eats the items makes room again
        Transmitter.OnTransferComplete += RefreshAreaState;
        RefreshAreaState();
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= Interact;
        InteractableArea.OnAreaExit -= StopInteract;
        ItemHolder.OnFirstReserved -= HolderChanged;
        ItemHolder.OnUnreserved -= HolderChanged;
        Transmitter.OnTransferComplete -= RefreshAreaState;
    }

    private void HolderChanged(IItemHolder holder, ItemHolderEventArgs args) => RefreshAreaState();

    private sealed class Transfer(ItemTransmitter transmitter) : KeptRun<Transfer>(one => transmitter.TransferMultipleItems(one.Route, fetch: true))
    {
        public Routine Routine;

        public ItemRoute Route { get; } = new();
    }
}
