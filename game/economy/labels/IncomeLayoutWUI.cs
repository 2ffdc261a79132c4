/*
 * Keeps one pooled label for each currency that is coming in. UpdateIncome spawns it at the first
 * amount and feeds later amounts to the same one, until the label's callback takes it out of the
 * dictionary and gives it back to the pool.
 */
namespace GameModules.GameResources.UI;

/// <summary>The "+N" over the rider, one for each currency that comes in.</summary>
public sealed class IncomeLayoutWUI : Component
{
    private readonly Dictionary<CurrencyType, IncomeIndicatorWUI> _indicators = [];
    private GameResourcesConfig _resourcesConfig = null!;
    private IPoolService _poolService = null!;

    /// <summary>Lines up the labels.</summary>
    public required SceneObject Content { get; init; }

    /// <summary>An object with an <see cref="IncomeIndicatorWUI"/>.</summary>
    public required Template IndicatorTemplate { get; init; }

    [Inject]
    private void Construct(GameResourcesConfig resourcesConfig, IPoolService poolService)
    {
        _resourcesConfig = resourcesConfig;
        _poolService = poolService;
    }

    public void UpdateIncome(CurrencyType currency, PlaceValueNumberInt amount)
    {
        if (amount <= 0) return;
        if (!_indicators.TryGetValue(currency, out var indicator))
        {
            indicator = _poolService.Spawn<IncomeIndicatorWUI>(IndicatorTemplate, Content);
            indicator.Begin(_resourcesConfig.GetCurrencyIcon(currency), () =>
            {
                _indicators.Remove(currency);
                _poolService.Despawn(indicator);
            });
            // Has to come before SetIncome, which may run the callback at once for an amount below
            // MinIncome. Added afterwards, a label already back in the pool would stay registered.
            _indicators.Add(currency, indicator);
        }
        indicator.SetIncome(amount);
    }
}
