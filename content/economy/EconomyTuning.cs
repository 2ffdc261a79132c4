namespace Content.Economy;

/// <summary>How paying and earning feel.</summary>
public static class EconomyTuning
{
    /// <summary>Whatever a place costs, paying takes between one and three seconds.</summary>
    public static CurrencySpenderData Spender { get; } = new()
    {
        SpendMovePresets = [Speed(0, 5), Speed(100, 50), Speed(1_000, 500), Speed(10_000, 5_000), Speed(100_000, 50_000)],
    };

    private static CurrencySpendMoveData Speed(int above, int largestChunk) => new() { MinCountToUse = above, MovePerTickItemMax = largestChunk };
}
