namespace Content.Economy;

/// <summary>How much of something the running mission still lacks.</summary>
internal static class MissionNeeds
{
    /// <summary>For a price, or because it is the mission itself to fetch some.</summary>
    public static long Of(TaskUnit? mission, CurrencyType currency)
    {
        if (mission?.Target is not { } target) return 0;
        if (mission.Objective is TakeUpResourcePlacementObjective wish && wish.Currency.CurrencyType == currency) return target.MaxProgress - target.Progress;
        if (target.Resources is not { } price) return 0;
        foreach (var part in price)
            if (part.Currency.CurrencyType == currency) return (long)(double)part.RemainCost;
        return 0;
    }

    /// <summary>Of what it wants in a machine, and whether that is this one.</summary>
    public static (long Amount, bool IsHere) Input(TaskUnit? mission, string machine) =>
        mission is { Target: { IsCompleted: false } feeding, Objective: ConvertResourceObjective wish }
            ? (feeding.MaxProgress - feeding.Progress, wish.ConverterID == machine)
            : default;
}
