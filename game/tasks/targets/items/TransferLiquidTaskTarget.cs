namespace GameCore.Gameplay.Tasks;

/// <summary>Counts whole litres poured into such holders, or taken out of them.</summary>
public sealed class TransferLiquidTaskTarget : TaskTarget<TransferItemObjective>
{
    private List<LiquidTransferMediator> _places = [];
    private float _progressLiters;

    public override int MaxProgress => Objective.Amount;

    public override int Progress => (int)_progressLiters;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _places = FindInScene<LiquidTransferMediator>(place => place.Type == Objective.TransferType
            && (Objective.TransferType == TransferType.Output || ItemFilter.Compare(place.TargetHolder.ItemFilter, Objective.Filter, ignoreAny: true)));
    }

    protected override void Start()
    {
        foreach (var place in _places)
        {
            if (Objective.TransferType == TransferType.Output) place.TargetHolder.OnRemoved += Count;
            else place.TargetHolder.OnAdded += Count;
        }
    }

    protected override void Stop()
    {
        foreach (var place in _places)
        {
            place.TargetHolder.OnRemoved -= Count;
            place.TargetHolder.OnAdded -= Count;
        }
    }

    protected override SceneObject? GetFocusTransform() => FirstActive(_places)?.Get<LiquidTransferMediator>().InteractableArea.Object;

    private void Count(float liters)
    {
        _progressLiters += liters;
        InvokeOnProgressChanged(this, Progress);
    }
}
