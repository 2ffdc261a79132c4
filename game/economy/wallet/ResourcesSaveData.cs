namespace GameModules.GameResources;

public sealed class ResourcesSaveData : RootSaveData
{
    public SerializableDictionary<CurrencyType, PlaceValueNumberInt> Resources = new() { [CurrencyType.Gem] = 30 };
}
