namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the horses chosen at such a spot, those from before the mission as well.</summary>
public sealed class PurchaseHorseTaskTarget : TaskTarget<PurchaseHorseObjective>
{
    private List<HorsePurchaseSpot> _purchaseSpots = [];

    public override int MaxProgress => Objective.Amount;

    public override int Progress => _purchaseSpots.Count(static spot => spot.IsPurchased);

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _purchaseSpots = FindInScene<HorsePurchaseSpot>(spot => spot.UniqueID == Objective.PurchaseSpotID);
    }

    protected override void Start()
    {
        foreach (var spot in _purchaseSpots) spot.OnPurchased += Report;
    }

    protected override void Stop()
    {
        foreach (var spot in _purchaseSpots) spot.OnPurchased -= Report;
    }

    protected override SceneObject? GetFocusTransform() => FirstActive(_purchaseSpots.ConvertAll(static spot => spot.InteractableAreaPurchase));

    private void Report() => InvokeOnProgressChanged(this, Progress);
}
