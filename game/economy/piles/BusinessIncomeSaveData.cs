namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.BusinessIncomeSaveData")]
public sealed class BusinessIncomeSaveData
{
    public SerializableDictionary<CurrencyType, float> Multipliers = new();
}
