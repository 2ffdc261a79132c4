namespace GameModules.GameResources;

[StoredAs("GameModules.GameResources.ResourcesSaveData")]
public sealed class ResourcesSaveData : RootSaveData
{
    public SerializableDictionary<CurrencyType, PlaceValueNumberInt> Resources = new() { [CurrencyType.Gem] = 30 };
}
