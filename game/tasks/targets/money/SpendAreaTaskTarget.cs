namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Counts the places of the mission that are paid. All of it is read from what was spent, so it survives any change of scene.
/// Hints lead to the price only while the player can pay what is left; until then, to where the rest comes from.
/// </summary>
internal sealed class SpendAreaTaskTarget(
    IResourceSpendingService spendingService,
    IGameResourcesService resourcesService,
    Provisions provisions,
    IPlayer player)
    : SceneTaskTarget<SpendAreaObjective, SpendArea>
{
    private readonly Dictionary<SpendAreaData, List<TaskResource>> _resources = [];
    private List<UnlockSpendAreaMonoCommand> _covers = [];

    public override int MaxProgress => Objective.SpendAreaDatas.Length;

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

    public override bool IsPossible => Things.Count == MaxProgress;

    public override List<TaskResource>? Resources
    {
        get
        {
            if (Next is not { } area) return null;
            var resources = _resources[area];
            foreach (var resource in resources)
            {
                resource.RemainCost = Lacking(area, resource.Currency.CurrencyType);
                var isSawn = resource.Currency.CurrencyType == CurrencyType.Plank;
                resource.IsAtSaw = isSawn && resource.RemainCost > 0 && provisions.HasSawn((float)resource.RemainCost);
            }
            return resources;
        }
    }

    public override bool IsAvailable
    {
        get
        {
            if (Next is not { } area) return false;
            foreach (var line in area.Resources)
                if (Lacking(area, line.Currency.CurrencyType) > 0) return false;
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

    /// <summary>From the beginning, though the price may come up a moment later, or still be covered.</summary>
    private SceneObject? PlaceToPay
    {
        get
        {
            foreach (var area in Things)
                if (!area.IsCompleted) return area.Object;
            return GetFocusTarget();
        }
    }

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _covers = World.All<UnlockSpendAreaMonoCommand>();
        foreach (var area in Objective.SpendAreaDatas)
            _resources[area] = area.Resources.ConvertAll(static line => new TaskResource { Currency = line.Currency, OpenCost = line.Cost });
    }

    protected override SceneObject? FindGoal()
    {
        if (Resources is not { } price || IsAvailable) return base.FindGoal();
        return IsBetterEarnedThere(price) ? GetFocusTarget() : provisions.Find(price, PlaceToPay);
    }

    protected override bool IsMeant(SpendArea area) => Array.Exists(Objective.SpendAreaDatas, data => data.UniqueID == area.UniqueID);

    protected override SceneObject? GetPlace(SpendArea area) =>
        area.IsCompleted ? null : FindCover(area)?.NearestLeft(player.CameraTarget.Position)?.Object ?? area.Object;

    protected override void Watch(SpendArea area)
    {
        area.OnCompleted += Report;
        AskFor(area, true);
    }

    protected override void LetGo(SpendArea area)
    {
        area.OnCompleted -= Report;
        AskFor(area, false);
    }

    /// <summary>Who comes with full arms is meant to clear it all the same.</summary>
    private void AskFor(SpendArea area, bool isAskedFor)
    {
        foreach (var item in FindCover(area)?.Items ?? []) item.IsAskedFor = isAskedFor;
    }

    /// <summary>What has to be cleared away before the price appears. Hints ask in every frame, so nothing is made here.</summary>
    private BreakableGroup? FindCover(SpendArea area)
    {
        foreach (var cover in _covers)
            if (cover.SpendAreas.Contains(area.Data)) return cover.Object.Get<BreakableGroup>();
        return null;
    }

    /// <summary>Nobody works for small coins at home who could earn large ones where he will pay.</summary>
    private bool IsBetterEarnedThere(List<TaskResource> price)
    {
        if (IsCurrentContext || !provisions.PaysBetter(Objective.Scene)) return false;
        foreach (var part in price)
            if (part.RemainCost > 0 && (part.Currency.CurrencyType != CurrencyType.Money || (float)part.RemainCost <= provisions.Lying)) return false;
        return true;
    }

    private void Report(SpendArea area)
    {
        LetGo(area);
        InvokeOnProgressChanged(this, Progress);
    }

    private PlaceValueNumberInt Lacking(SpendAreaData area, CurrencyType currency)
    {
        var lacking = spendingService.GetOwedAmount(area, currency) - resourcesService.GetCount(currency);
        return lacking <= 0 ? PlaceValueNumberInt.ZeroNumber : lacking;
    }
}
