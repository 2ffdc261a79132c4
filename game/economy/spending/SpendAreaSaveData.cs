namespace GameModules.ResourceSpending;

public sealed class SpendAreaSaveData : RootSaveData
{
    public bool IsUnlocked;
    public bool IsEnabled;
    public SerializableDictionary<CurrencyType, PlaceValueNumberInt> SpentResources = new();
}
