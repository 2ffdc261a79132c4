/*
 * The root of the spending save: area records, keyed by area ID.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.SpendAreasSaveData")]
internal sealed class SpendAreasSaveData : RootSaveData
{
    public SerializableDictionary<string, SpendAreaSaveData> AreasSaveData = new();
}
