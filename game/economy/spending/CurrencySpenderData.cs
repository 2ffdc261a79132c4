namespace GameModules.ResourceSpending;

public sealed class CurrencySpenderData
{
    /// <summary>By ascending amounts.</summary>
    public required IReadOnlyList<CurrencySpendMoveData> SpendMovePresets { get; init; }

    /// <summary>The shortest time between two flying pieces of one payer, in seconds.</summary>
    public float CurrencySpawnCooldown { get; init; } = 0.02f;

    public CurrencySpendMoveData GetPreset(PlaceValueNumberInt amount)
    {
        for (var i = 0; i + 1 < SpendMovePresets.Count; i++)
            if (MathPV.InRange(amount, SpendMovePresets[i].MinCountToUse, SpendMovePresets[i + 1].MinCountToUse)) return SpendMovePresets[i];
        return SpendMovePresets[^1];
    }
}
