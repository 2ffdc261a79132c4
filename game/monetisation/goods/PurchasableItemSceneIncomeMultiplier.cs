/*
 * Describes an income multiplier for one scene and grants it. The data class holds the authored
 * properties and, through its base, names PurchasableItemSceneIncomeMultiplier as the runtime
 * type; that item's Purchase hands the same properties to the income service.
 */
namespace GameModules.AppPurchaseSystem;

/// <param name="IsGlobalMultiplier">For every business of the scene, not only for <paramref name="BusinessType"/>.</param>
public readonly record struct PurchasableItemSceneIncomeMultiplierProperties(
    string SceneName,
    bool IsGlobalMultiplier,
    BusinessType BusinessType,
    CurrencyType CurrencyType,
    float Multiplier);

public sealed class PurchasableItemSceneIncomeMultiplierData(PurchasableItemSceneIncomeMultiplierProperties properties)
    : SerializedPurchasableItemData<PurchasableItemSceneIncomeMultiplier, PurchasableItemSceneIncomeMultiplierProperties>(properties);

/// <summary>More income in one scene, for good.</summary>
public sealed class PurchasableItemSceneIncomeMultiplier(
    string uniqueId,
    PurchasableItemSceneIncomeMultiplierProperties properties,
    IIncomeService incomeService)
    : PurchasableItem<PurchasableItemSceneIncomeMultiplierProperties>(uniqueId, properties)
{
    public override void Purchase()
    {
        var (scene, isGlobal, business, currency, multiplier) = Properties;
        // The global overload takes no business, so BusinessType has no effect when
        // IsGlobalMultiplier is set, whatever value it holds.
        if (isGlobal) incomeService.AddSceneIncomeMultiplier(scene, currency, multiplier);
        else incomeService.AddSceneIncomeMultiplier(scene, business, currency, multiplier);
    }
}
