namespace GameCore.Gameplay.Tasks;

/// <summary>Counts items that leave such a source, or land in a place that takes them, whoever carries them.</summary>
public sealed class TransferItemTaskTarget(IPlayer player) : TaskTarget<TransferItemObjective>
{
    private readonly List<ItemHolder> _itemHolders = [];
    private List<ItemTransferMediator> _places = [];

    public override int MaxProgress => Objective.Amount;

    private bool IsOutput => Objective.TransferType == TransferType.Output;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        foreach (var condition in Objective.CompleteConditions) condition.Initialize(World);
        var holders = IsOutput
            ? FindInScene<ItemSpawner>(source => source.ItemHolder.ItemFilter == Objective.Filter).Select(source => source.ItemHolder)
            : FindInScene<ItemTransferMediator>(place => place.Type == TransferType.Input && ItemFilter.Compare(place.ItemHolder.ItemFilter, Objective.Filter, ignoreAny: true))
                .Select(place => place.ItemHolder);
        _itemHolders.AddRange(holders.OfType<ItemHolder>());
        _places = FindInScene<ItemTransferMediator>(place => place.Type == Objective.TransferType && place.ItemHolder is ItemHolder holder && _itemHolders.Contains(holder));
    }

    protected override void Start()
    {
        if (Objective.CompleteConditions.Any(static condition => condition.IsPassed()))
        {
            SetProgress(MaxProgress);
            return;
        }
        if (IsOutput && player is IItemHolderOwner carrier) SetProgress(carrier.ItemHolder.GetItemCount(Objective.Filter)); // what he has already
        if (IsCompleted) return;
        foreach (var holder in _itemHolders)
        {
            if (IsOutput) holder.OnUnreserved += Count;
            else holder.OnReserved += Count;
        }
    }

    protected override void Stop()
    {
        foreach (var holder in _itemHolders)
        {
            holder.OnUnreserved -= Count;
            holder.OnReserved -= Count;
        }
    }

    /// <summary>Where the rider has to stand, rather than the shelf itself.</summary>
    protected override SceneObject? GetFocusTransform() =>
        FirstActive(_places)?.Get<ItemTransferMediator>().InteractableArea.Object ?? FirstActive(_itemHolders);

    private void Count(IItemHolder holder, ItemHolderEventArgs args)
    {
        AddProgress();
        if (IsCompleted) Stop();
    }
}
