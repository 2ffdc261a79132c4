namespace GameCore.Gameplay.Currency;

[StoredAs("GameCore.Gameplay.Currency.OfflineIncomeProgressEntry")]
internal sealed class OfflineIncomeProgressEntry
{
    /// <summary>What the place pays for each guest at its level.</summary>
    public PlaceValueNumberInt CurrentIncome;

    public bool IsEnabled;
}
