namespace GameCore.Gameplay.Currency;

public sealed class OfflineIncomeProgressEntry
{
    /// <summary>What the place pays for each guest at its level.</summary>
    public PlaceValueNumberInt CurrentIncome;

    public bool IsEnabled;
}
