/*
 * Keeps the bought income multipliers in one saved record and applies them to amounts. The four
 * public adders differ only in which set of the record they choose; the private Add then changes,
 * saves and announces it. Initialize has to come first, because everything else reads the loaded
 * record.
 */
namespace GameModules.ResourceSpending;

internal sealed class IncomeService(ISaveService saveService, ISaveConfiguration saveConfiguration) : IIncomeService
{
    private IncomeSaveData _saveData = null!;

    public event Action? OnMultiplied;

    public void Initialize() => _saveData = saveService.Load<IncomeSaveData>(saveConfiguration.SaveConfig.IncomeSavePath);

    public void AddGlobalIncomeMultiplier(CurrencyType currencyType, float multiplier) =>
        Add(_saveData.GlobalSceneIncome.GlobalBusinessIncome, currencyType, multiplier);

    public void AddGlobalIncomeMultiplier(BusinessType businessType, CurrencyType currencyType, float multiplier) =>
        Add(_saveData.GlobalSceneIncome.GetOrAdd(businessType), currencyType, multiplier);

    public void AddSceneIncomeMultiplier(string sceneName, CurrencyType currencyType, float multiplier) =>
        Add(GetOrAdd(sceneName).GlobalBusinessIncome, currencyType, multiplier);

    public void AddSceneIncomeMultiplier(string sceneName, BusinessType businessType, CurrencyType currencyType, float multiplier) =>
        Add(GetOrAdd(sceneName).GetOrAdd(businessType), currencyType, multiplier);

    /// <summary>
    /// The parts are summed, not multiplied: 1.5 everywhere and 0.5 for the scene make 2, so 100
    /// becomes 200. A sum below 1, such as 0 when nothing was bought or a lone 0.5, leaves the
    /// amount as it is.
    /// </summary>
    public PlaceValueNumberInt GetAdjustedIncomeAmount(string sceneName, BusinessType businessType, CurrencyType currencyType, PlaceValueNumberInt amount)
    {
        var factor = _saveData.GlobalSceneIncome.GetMultiplier(businessType, currencyType);
        if (_saveData.SceneIncomes.TryGetValue(sceneName, out var scene)) factor += scene.GetMultiplier(businessType, currencyType);
        return amount * MathF.Max(factor, 1);
    }

    /// <summary>
    /// Creates the scene's entry on its first purchase; reading an amount never adds one.
    /// </summary>
    private SceneIncomeSaveData GetOrAdd(string sceneName)
    {
        if (!_saveData.SceneIncomes.TryGetValue(sceneName, out var scene)) _saveData.SceneIncomes.Add(sceneName, scene = new());
        return scene;
    }

    private void Add(BusinessIncomeSaveData business, CurrencyType currency, float multiplier)
    {
        business.Multipliers[currency] = business.Multipliers.GetValueOrDefault(currency) + multiplier;
        saveService.Save(saveConfiguration.SaveConfig.IncomeSavePath, _saveData);
        // Told after the change is in the record, so that listeners who ask for an amount get the
        // new one.
        OnMultiplied?.Invoke();
    }
}
