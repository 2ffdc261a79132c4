/*
 * Grants an amount of a currency and describes it for display. Both Purchase and the container
 * data take the amount from GetScaledValue, which works it out anew at each call from the
 * properties and the spending so far. The amount granted can therefore differ from one shown
 * earlier, if a dearer price was paid in between.
 */
using System.Text.Json.Serialization;

namespace GameModules.AppPurchaseSystem;

/// <param name="IsScalableValue">The amount grows by a share, <paramref name="ScaleValueMultiplier"/>, of the dearest price paid so far.</param>
public readonly record struct PurchasableItemHardCurrencyProperties(
    CurrencyType CurrencyType,
    int PlaceValue,
    bool IsScalableValue = false,
    float ScaleValueMultiplier = 0,
    bool HasMaxValue = false,
    int MaxPlaceValue = 0)
{
    /// <summary>
    /// Derived from two stored values, so it is not stored itself. A maximum counts only for a
    /// scalable amount.
    /// </summary>
    [JsonIgnore]
    public bool IsEnableMaxValue => IsScalableValue && HasMaxValue;
}

public sealed class PurchasableItemHardCurrencyData(PurchasableItemHardCurrencyProperties properties)
    : SerializedPurchasableItemData<PurchasableItemHardCurrency, PurchasableItemHardCurrencyProperties>(properties);

/// <summary>An amount of a currency.</summary>
public sealed class PurchasableItemHardCurrency(
    string uniqueId,
    PurchasableItemHardCurrencyProperties properties,
    IGameResourcesService resourcesService,
    IResourceSpendingService spendingService,
    GameResourcesConfig config)
    : PurchasableItem<PurchasableItemHardCurrencyProperties>(uniqueId, properties)
{
    private CurrencyType Currency => Properties.CurrencyType;

    public override void Purchase() => resourcesService.AddResource(new(Currency, GetScaledValue()));

    protected override PurchasableItemContainerData CreateContainerData() => new PurchasableItemResourceContainerData(
        config.GetCurrencyIcon(Currency), $"{GetScaledValue():short}", PurchasableItemContainerSize.Normal, Currency);

    /// <summary>
    /// With a PlaceValue of 100, a multiplier of 0.1 and a dearest price of 5000 this gives 100 +
    /// 500 = 600, or 400 if that is the maximum. Without scaling the 100 is returned as it is,
    /// whatever the maximum says.
    /// </summary>
    private PlaceValueNumberInt GetScaledValue()
    {
        PlaceValueNumberInt least = Properties.PlaceValue;
        if (!Properties.IsScalableValue) return least;
        var amount = least + spendingService.GetMostResourceAmount(Currency, 0) * Properties.ScaleValueMultiplier;
        return MathPV.Round(Properties.IsEnableMaxValue ? MathPV.Clamp(amount, least, Properties.MaxPlaceValue) : amount);
    }
}
