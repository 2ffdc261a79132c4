/*
 * Keeps one pooled indicator for each currency in the price of the running mission.
 * UpdateResources first gives back those whose currency is no longer listed, then spawns the
 * missing ones and refreshes them all. The map holds the indicators that are out, so one leaves it
 * whenever it goes back to the pool.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>What the running mission still costs, one currency beside the other.</summary>
public sealed class TaskResourcesProgressBar : Component
{
    private readonly Dictionary<CurrencyType, ResourceUIIndicator> _resourceIndicatorsMap = [];
    /// <summary>
    /// Used again by each RemoveOthers, which empties it first.
    /// </summary>
    private readonly List<CurrencyType> _gone = [];
    private IPoolService _poolService = null!;

    public required SceneObject Content { get; init; }
    public required Template ResourceIndicatorPrefab { get; init; }

    public void UpdateResources(List<TaskResource>? resources)
    {
        // Null leaves the bar as it stands, while an empty list clears it.
        if (resources == null) return;
        RemoveOthers(resources);
        foreach (var resource in resources)
        {
            if (!_resourceIndicatorsMap.TryGetValue(resource.Currency.CurrencyType, out var indicator))
            {
                _resourceIndicatorsMap[resource.Currency.CurrencyType] = indicator = _poolService.Spawn<ResourceUIIndicator>(ResourceIndicatorPrefab, Content);
                // Only for one just spawned: Begin forgets the shown amount, so on each update it
                // would make the number jump instead of count.
                indicator.Begin();
            }
            indicator.SetCheckMark(resource.RemainCost <= 0);
            indicator.SetIcon(resource.Currency.Icon);
            indicator.SetResource(resource.RemainCost);
            indicator.SawNotice?.Active = resource.IsAtSaw;
        }
    }

    /// <summary>Another mission begins: a tick of the last one would say that it is paid.</summary>
    public void Clear() => RemoveOthers([]);

    private void RemoveOthers(List<TaskResource> resources)
    {
        _gone.Clear();
        // Gathers the keys first, so that the map does not change while it is walked through.
        foreach (var currency in _resourceIndicatorsMap.Keys)
            if (!resources.Exists(resource => resource.Currency.CurrencyType == currency)) _gone.Add(currency);
        foreach (var currency in _gone)
        {
            _resourceIndicatorsMap.Remove(currency, out var indicator);
            _poolService.Despawn(indicator!.Object);
        }
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
