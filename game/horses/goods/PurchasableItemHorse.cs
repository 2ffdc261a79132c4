using System.Text.Json.Serialization;

namespace GameModules.AppPurchaseSystem;

/// <param name="Horse">Made when it is first looked at, since its look has to wait for the art.</param>
public readonly record struct PurchasableItemHorseProperties([property: JsonIgnore] Lazy<HorseData>? Horse)
{
    [JsonIgnore]
    public HorseData? HorseData => Horse?.Value;
}

public sealed class PurchasableItemHorseData(PurchasableItemHorseProperties properties)
    : SerializedPurchasableItemData<PurchasableItemHorse, PurchasableItemHorseProperties>(properties)
{
    /// <summary>No text can hold a horse, so it stays the authored one.</summary>
    public override object GetPropertyObjectFromJson(string json) => Properties;
}

/// <summary>A horse for the stable.</summary>
public sealed class PurchasableItemHorse(string uniqueId, PurchasableItemHorseProperties properties, IStableService stableService)
    : PurchasableItem<PurchasableItemHorseProperties>(uniqueId, properties)
{
    public override void Purchase()
    {
        var horse = Properties.HorseData ?? throw new InvalidOperationException($"The item {UniqueId} has no horse.");
        stableService.AddHorse(horse, HorseType.Purchased | HorseType.Expected);
    }

    protected override PurchasableItemContainerData? CreateContainerData() => Properties.HorseData is { } horse
        ? new(horse.IapIcon, horse.DescriptionFormatData?.Format(horse.Name) ?? horse.Name, PurchasableItemContainerSize.Big)
        : null;
}
