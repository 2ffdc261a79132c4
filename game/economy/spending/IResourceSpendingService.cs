namespace GameModules.ResourceSpending;

/// <summary>Remembers of every spend area whether it is open and what was paid into it.</summary>
public interface IResourceSpendingService
{
    void Initialize();

    void SetUnlockedSpendArea(string spendAreaID, bool isUnlocked);

    void SetEnableSpendArea(string spendAreaID, bool isEnable);

    void AddResource(string spendAreaID, CurrencyType currencyType, PlaceValueNumberInt amount);

    /// <summary>The most that was ever paid into one area that has been open, or the default if that is more.</summary>
    PlaceValueNumberInt GetMostResourceAmount(CurrencyType currencyType, PlaceValueNumberInt defaultAmount);

    PlaceValueNumberInt GetSpentResourceAmount(string spendAreaID, CurrencyType currencyType);

    bool IsUnlockedSpendArea(string spendAreaID);

    bool IsEnabledSpendArea(string spendAreaID);

    /// <summary>What is still to be paid there.</summary>
    PlaceValueNumberInt GetOwedAmount(SpendAreaData data, CurrencyType currency)
    {
        foreach (var line in data.Resources)
            if (line.Currency.CurrencyType == currency && line.Cost - GetSpentResourceAmount(data.UniqueID, currency) is var owed && owed > 0) return owed;
        return PlaceValueNumberInt.ZeroNumber;
    }

    /// <summary>Whether everything that the area costs has been paid. One that costs nothing is complete.</summary>
    bool IsCompletedSpendArea(SpendAreaData data)
    {
        foreach (var line in data.Resources)
            if (line.Cost > GetSpentResourceAmount(data.UniqueID, line.Currency.CurrencyType)) return false;
        return true;
    }
}
