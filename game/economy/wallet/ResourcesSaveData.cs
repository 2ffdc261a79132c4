/*
 * Holds the stored balances; a newly made record has 30 of Gem and no other entry.
 */
namespace GameModules.GameResources;

[StoredAs("GameModules.GameResources.ResourcesSaveData")]
internal sealed class ResourcesSaveData : RootSaveData
{
    public SerializableDictionary<CurrencyType, PlaceValueNumberInt> Resources = new() { [CurrencyType.Gem] = 30 };
}
