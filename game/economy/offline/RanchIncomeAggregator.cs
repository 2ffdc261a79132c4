/// <summary>
/// Shows on a pile of its own what the ranch earns while the rider is elsewhere. It lies in the ranch's records until the
/// frame in which the wallet gets it.
/// </summary>
public sealed class RanchIncomeAggregator : Component
{
    private IOfflineIncomeService _offlineIncomeService = null!;
    private GameResourcesConfig _resourcesConfig = null!;

    /// <summary>Serves nothing else.</summary>
    public required IncomeHolder IncomeHolder { get; init; }

    public required string RanchScenePath { get; init; }

    /// <summary>In seconds of real time.</summary>
    public float RefreshInterval { get; init; } = 20;

    [Inject]
    private void Construct(IOfflineIncomeService offlineIncomeService, GameResourcesConfig resourcesConfig)
    {
        _offlineIncomeService = offlineIncomeService;
        _resourcesConfig = resourcesConfig;
    }

    protected override void OnCreated() => IncomeHolder.OnCredited += Clear;

    protected override void OnEnabled() => Run(KeepFresh());

    protected override void OnDestroyed() => IncomeHolder.OnCredited -= Clear;

    private IEnumerator<Wait> KeepFresh()
    {
        yield return Wait.Frame;
        while (true)
        {
            if (!IncomeHolder.IsBeingCollected) Refresh();
            yield return Wait.RealSeconds(RefreshInterval);
        }
    }

    private void Refresh()
    {
        var income = _offlineIncomeService.GetSceneIncome(RanchScenePath);
        if (income.HasIncome && _resourcesConfig.GetResourceData(income.CurrencyType) is { } currency) IncomeHolder.SetTemporaryIncome(currency, income.Amount);
        else IncomeHolder.ClearTemporaryIncome();
    }

    private void Clear(BigResourceData collected) => _offlineIncomeService.ClearSceneIncome(RanchScenePath, collected);
}
