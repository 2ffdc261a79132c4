/*
 * The saved state of one area: its two flags and the sum paid per currency.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.SpendAreaSaveData")]
internal sealed class SpendAreaSaveData : RootSaveData
{
    public bool IsUnlocked;
    public bool IsEnabled;
    public SerializableDictionary<CurrencyType, PlaceValueNumberInt> SpentResources = new();
}
