/*
 * Finds a currency's looks by walking the configured array; the icon lookup uses the same walk, so
 * an unlisted currency gives null in both.
 */
namespace GameModules.GameResources;

/// <summary>All currencies, in the order of their panels.</summary>
public sealed class GameResourcesConfig
{
    public required CurrencyData[] Resources { get; init; }

    public CurrencyData? GetResourceData(CurrencyType currencyType)
    {
        // The first match wins, so a second entry of the same type is not reached.
        foreach (var resource in Resources)
            if (resource.CurrencyType == currencyType) return resource;
        return null;
    }

    public Sprite? GetCurrencyIcon(CurrencyType currencyType) => GetResourceData(currencyType)?.Icon;
}
