namespace GameModules.ResourceSpending;

public sealed class BusinessIncomeSaveData
{
    public SerializableDictionary<CurrencyType, float> Multipliers = new();
}
