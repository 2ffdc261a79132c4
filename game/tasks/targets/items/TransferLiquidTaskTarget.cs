namespace GameCore.Gameplay.Tasks;

/// <summary>Counts whole litres poured into such holders, or taken out of them.</summary>
internal sealed class TransferLiquidTaskTarget(IPlayer player) : SceneTaskTarget<TransferItemObjective, LiquidTransferMediator>
{
    private float _progressLiters;
    private Fetching? _buckets;

    public override int Progress => (int)_progressLiters;

    private bool IsOutput => Objective.TransferType == TransferType.Output;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (!IsOutput && player is IItemHolderOwner carrier) _buckets = new(World, carrier.ItemHolder, Objective.Filter);
    }

    protected override bool IsMeant(LiquidTransferMediator place) => place.Type == Objective.TransferType
        && (IsOutput || ItemFilter.Compare(place.TargetHolder.ItemFilter, Objective.Filter, ignoreAny: true));

    /// <summary>With nothing to pour he has to fetch it first.</summary>
    protected override SceneObject GetPlace(LiquidTransferMediator place) =>
        (_buckets is { IsCarried: false } ? _buckets.GetSource() : null) ?? place.InteractableArea.Object;

    protected override void Watch(LiquidTransferMediator place)
    {
        LetGo(place); // several places may share a trough, and nothing counts twice
        if (IsOutput) place.TargetHolder.OnRemoved += Count;
        else place.TargetHolder.OnAdded += Count;
    }

    protected override void LetGo(LiquidTransferMediator place)
    {
        place.TargetHolder.OnRemoved -= Count;
        place.TargetHolder.OnAdded -= Count;
    }

    private void Count(float liters)
    {
        _progressLiters += liters;
        InvokeOnProgressChanged(this, Progress);
    }
}
