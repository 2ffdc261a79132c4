namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Counts the places of the mission that are paid. All of it is read from what was spent, so it survives any change of scene.
/// Hints show up only while the player can pay what is left.
/// </summary>
public sealed class SpendAreaTaskTarget(IResourceSpendingService spendingService, IGameResourcesService resourcesService) : TaskTarget<SpendAreaObjective>
{
    private readonly Dictionary<SpendAreaData, List<TaskResource>> _resources = [];
    private List<SpendArea> _spendAreas = [];

    public override int MaxProgress => Objective.SpendAreaDatas.Count;

    public override int Progress
    {
        get
        {
            var paid = 0;
            foreach (var area in Objective.SpendAreaDatas)
                if (spendingService.IsCompletedSpendArea(area)) paid++;
            return paid;
        }
    }

    public override List<TaskResource>? Resources
    {
        get
        {
            if (Next is not { } area) return null;
            var resources = _resources[area];
            foreach (var resource in resources) resource.RemainCost = Lacking(area, resource.Currency.CurrencyType, resource.OpenCost);
            return resources;
        }
    }

    public override bool IsAvailable
    {
        get
        {
            if (Next is not { } area) return false;
            foreach (var line in area.Resources)
                if (Lacking(area, line.Currency.CurrencyType, line.Cost) > 0) return false;
            return true;
        }
    }

    /// <summary>The first area that is not paid yet.</summary>
    private SpendAreaData? Next
    {
        get
        {
            foreach (var area in Objective.SpendAreaDatas)
                if (!spendingService.IsCompletedSpendArea(area)) return area;
            return null;
        }
    }

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        foreach (var area in Objective.SpendAreaDatas)
            _resources[area] = [.. area.Resources.Select(line => new TaskResource { Currency = line.Currency, OpenCost = line.Cost })];
        _spendAreas = FindInScene<SpendArea>(area => Objective.SpendAreaDatas.Any(data => data.UniqueID == area.UniqueID));
    }

    protected override void Start()
    {
        foreach (var area in _spendAreas) area.OnCompleted += Report;
    }

    protected override void Stop()
    {
        foreach (var area in _spendAreas) area.OnCompleted -= Report;
    }

    protected override SceneObject? GetFocusTransform()
    {
        foreach (var area in _spendAreas)
            if (area.IsAlive() && !area.IsCompleted) return area.Object;
        return null;
    }

    private void Report(SpendArea area)
    {
        area.OnCompleted -= Report;
        InvokeOnProgressChanged(this, Progress);
    }

    private PlaceValueNumberInt Lacking(SpendAreaData area, CurrencyType currency, PlaceValueNumberInt cost)
    {
        var owed = cost - spendingService.GetSpentResourceAmount(area.UniqueID, currency);
        var lacking = owed - resourcesService.GetCount(currency);
        return owed <= 0 || lacking <= 0 ? PlaceValueNumberInt.ZeroNumber : lacking;
    }
}
