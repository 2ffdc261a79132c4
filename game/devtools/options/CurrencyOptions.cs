/*
 * Adds an amount of the chosen currency to the wallet, or sets that currency to zero or to a fixed
 * high value.
 */
namespace Kestrum.DeveloperUtilities;

internal sealed class CurrencyOptions(IGameResourcesService wallet)
{
    private const string Currency = "Currency";

    [Option(Currency, 1, "Currency Type:")] public CurrencyType CurrencyType { get; set; } = CurrencyType.Money;
    [Option(Currency, 2, "Currency Amount:")] public int CurrencyAmount { get; set; } = 100;
    [Option(Currency, 3, "E:", Min = 0, Max = 1000)] public int CurrencyE { get; set; }

    /// <summary>No currency is taken for money, and shown so from then on.</summary>
    private CurrencyType Chosen => CurrencyType = CurrencyType == CurrencyType.None ? CurrencyType.Money : CurrencyType;

    [Option(Currency, 4, "Apply")]
    public void ApplyCurrency()
    {
        // A negative amount is ignored before Chosen is read, so the type row then stays as it
        // was.
        if (CurrencyAmount >= 0) wallet.AddResource(new(Chosen, new PlaceValueNumberInt(CurrencyAmount, CurrencyE)));
    }

    [Option(Currency, 5, "Zero")]
    public void SetZeroCurrencyValue() => wallet.SetResource(new(Chosen, 0));

    /// <summary>
    /// Replaces the balance where Apply adds to it, so pressing twice gives the same result.
    /// </summary>
    [Option(Currency, 6, "Max")]
    public void SetMaxCurrencyValue() => wallet.SetResource(new(Chosen, 999_000_000));
}
