/*
 * Describes a purchasable item that adds an income multiplier, with its properties and the data
 * class that carries them. Purchase only passes the values to the income service and keeps no
 * state of its own.
 */
namespace GameModules.AppPurchaseSystem;

/// <param name="IsGlobalMultiplier">For every business, not only for <paramref name="BusinessType"/>.</param>
internal readonly record struct PurchasableItemGlobalIncomeMultiplierProperties(
    bool IsGlobalMultiplier,
    BusinessType BusinessType,
    CurrencyType CurrencyType,
    float Multiplier);

internal sealed class PurchasableItemGlobalIncomeMultiplierData(PurchasableItemGlobalIncomeMultiplierProperties properties)
    : SerializedPurchasableItemData<PurchasableItemGlobalIncomeMultiplier, PurchasableItemGlobalIncomeMultiplierProperties>(properties);

/// <summary>More income in all scenes, for good.</summary>
internal sealed class PurchasableItemGlobalIncomeMultiplier(
    string uniqueId,
    PurchasableItemGlobalIncomeMultiplierProperties properties,
    IIncomeService incomeService)
    : PurchasableItem<PurchasableItemGlobalIncomeMultiplierProperties>(uniqueId, properties)
{
    public override void Purchase()
    {
        var (isGlobal, business, currency, multiplier) = Properties;
        // A global multiplier is still bound to one currency; only BusinessType is ignored.
        if (isGlobal) incomeService.AddGlobalIncomeMultiplier(currency, multiplier);
        else incomeService.AddGlobalIncomeMultiplier(business, currency, multiplier);
    }
}
