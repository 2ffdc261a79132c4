namespace GameCore.Gameplay.Currency;

public sealed class OfflineIncomeSettingsEntry
{
    public required string Id { get; init; }
    public CurrencyType CurrencyType { get; init; } = CurrencyType.Money;
    public BusinessType BusinessType { get; init; }

    /// <summary>Seconds for one guest.</summary>
    public float ServeInterval { get; init; } = 10;

    /// <summary>The share of guests that counts.</summary>
    public float ServeCoefficient { get; init; } = 0.5f;

    /// <summary>The most that one place earns in one absence.</summary>
    public PlaceValueNumberInt OfflineMaxIncome { get; init; } = 10_000;
}
