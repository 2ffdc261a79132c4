/*
 * Keeps one saved record per spend area, found by its ID: two flags and the amounts paid per
 * currency. Initialize loads them and has to run before anything else here. Each change is saved
 * at once; flag changes are then published, payments are not. Reading an unknown area gives false
 * or 0 and adds no record.
 */
namespace GameModules.ResourceSpending;

internal sealed class ResourceSpendingService(ISaveService saveService, ISaveConfiguration saveConfiguration, IMessagingClient messagingClient)
    : IResourceSpendingService
{
    private SpendAreasSaveData _saveData = null!;

    private SerializableDictionary<string, SpendAreaSaveData> Areas => _saveData.AreasSaveData;

    public void Initialize() => _saveData = saveService.Load<SpendAreasSaveData>(saveConfiguration.SaveConfig.ResourceSpendingSavePath);

    public void SetUnlockedSpendArea(string spendAreaID, bool isUnlocked)
    {
        GetOrAdd(spendAreaID).IsUnlocked = isUnlocked;
        Save();
        // Comes after the flag is set and saved, so a handler that asks back gets the new value.
        messagingClient.Publish(new UnlockedSpendAreaMessage(spendAreaID));
    }

    public void SetEnableSpendArea(string spendAreaID, bool isEnable)
    {
        GetOrAdd(spendAreaID).IsEnabled = isEnable;
        Save();
        messagingClient.Publish(new EnabledSpendAreaMessage(spendAreaID));
    }

    public void AddResource(string spendAreaID, CurrencyType currencyType, PlaceValueNumberInt amount)
    {
        var spent = GetOrAdd(spendAreaID).SpentResources;
        // Adds to what was paid before: 30 after 20 makes 50. A currency without an entry starts
        // from the default.
        spent[currencyType] = spent.GetValueOrDefault(currencyType) + amount;
        Save();
    }

    public PlaceValueNumberInt GetMostResourceAmount(CurrencyType currencyType, PlaceValueNumberInt defaultAmount)
    {
        var most = defaultAmount;
        // Areas with both flags off are left out, even if something was paid there.
        foreach (var area in Areas.Values)
            if (area.IsEnabled || area.IsUnlocked) most = MathPV.Max(most, area.SpentResources.GetValueOrDefault(currencyType));
        return most;
    }

    public PlaceValueNumberInt GetSpentResourceAmount(string spendAreaID, CurrencyType currencyType) =>
        Areas.TryGetValue(spendAreaID, out var area) ? area.SpentResources.GetValueOrDefault(currencyType) : 0;

    public bool IsUnlockedSpendArea(string spendAreaID) => Areas.TryGetValue(spendAreaID, out var area) && area.IsUnlocked;

    public bool IsEnabledSpendArea(string spendAreaID) => Areas.TryGetValue(spendAreaID, out var area) && area.IsEnabled;

    private SpendAreaSaveData GetOrAdd(string spendAreaID)
    {
        if (!Areas.TryGetValue(spendAreaID, out var area)) Areas.Add(spendAreaID, area = new SpendAreaSaveData());
        return area;
    }

    private void Save() => saveService.Save(saveConfiguration.SaveConfig.ResourceSpendingSavePath, _saveData);
}
