namespace GameCore.Gameplay.Tasks;

/// <summary>Counts items that leave where they are made, or land in a place that takes them, whoever carries them.</summary>
internal sealed class TransferItemTaskTarget(IPlayer player) : SceneTaskTarget<TransferItemObjective, ItemTransferMediator>
{
    private List<IItemHolder> _sources = [];
    private Fetching? _fetching;

    private bool IsOutput => Objective.TransferType == TransferType.Output;

    public override void Initialize(TaskObjective objective)
    {
        _sources = World.All<ItemSpawner>().ConvertAll(static source => source.ItemHolder);
        base.Initialize(objective);
        if (player is IItemHolderOwner carrier) _fetching = new(World, carrier.ItemHolder, Objective.Filter);
        foreach (var condition in Objective.CompleteConditions) condition.Initialize(World);
    }

    protected override bool IsMeant(ItemTransferMediator place) => place.Type == Objective.TransferType
        && (Objective.TransferID == null || place.ID == Objective.TransferID)
        && ItemFilter.Compare(place.ItemHolder.ItemFilter, Objective.Filter, ignoreAny: !IsOutput) && (!IsOutput || _sources.Contains(place.ItemHolder));

    /// <summary>Where the rider has to stand, rather than the shelf itself. With nothing to bring he has to fetch it first.</summary>
    protected override SceneObject GetPlace(ItemTransferMediator place) =>
        (IsOutput || _fetching is not { IsCarried: false } ? null : _fetching.GetSource()) ?? place.InteractableArea.Object;

    protected override void Start()
    {
        if (Objective.RepairID is { } id) FindInScene<ToolInteractionBehavior>(repair => repair.UniqueID == id).ForEach(static repair => repair.BreakDown());
        if (Objective.CompleteConditions.Any(static condition => condition.IsPassed())) SetProgress(MaxProgress);
        else if (IsOutput && player is IItemHolderOwner carrier) SetProgress(carrier.ItemHolder.GetItemCount(Objective.Filter)); // what he has already
        if (!IsCompleted) base.Start();
    }

    protected override void Watch(ItemTransferMediator place)
    {
        LetGo(place); // several places may share a shelf, and nothing counts twice
        place.Object.FindAbove<ActorInteractablePlace>()?.Expect(); // whoever stocks a place wants to see it used
        if (IsOutput) place.ItemHolder.OnUnreserved += Count;
        else place.ItemHolder.OnReserved += Count;
    }

    protected override void LetGo(ItemTransferMediator place)
    {
        place.ItemHolder.OnUnreserved -= Count;
        place.ItemHolder.OnReserved -= Count;
    }

    private void Count(IItemHolder holder, ItemHolderEventArgs args)
    {
        if (!IsCompleted) AddProgress();
    }
}
