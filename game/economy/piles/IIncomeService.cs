namespace GameModules.ResourceSpending;

/// <summary>Multipliers of income that were bought. They add up: everywhere, for one business, for one scene.</summary>
public interface IIncomeService
{
    /// <summary>One more was bought.</summary>
    event Action? OnMultiplied;

    void Initialize();

    void AddGlobalIncomeMultiplier(CurrencyType currencyType, float multiplier);

    void AddGlobalIncomeMultiplier(BusinessType businessType, CurrencyType currencyType, float multiplier);

    void AddSceneIncomeMultiplier(string sceneName, CurrencyType currencyType, float multiplier);

    void AddSceneIncomeMultiplier(string sceneName, BusinessType businessType, CurrencyType currencyType, float multiplier);

    PlaceValueNumberInt GetAdjustedIncomeAmount(string sceneName, BusinessType businessType, CurrencyType currencyType, PlaceValueNumberInt amount);
}
