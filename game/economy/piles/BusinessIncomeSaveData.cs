/*
 * Stores income multipliers as one factor for each currency.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.BusinessIncomeSaveData")]
internal sealed class BusinessIncomeSaveData
{
    public SerializableDictionary<CurrencyType, float> Multipliers = new();
}
