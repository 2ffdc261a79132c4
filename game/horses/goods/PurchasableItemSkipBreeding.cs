namespace GameModules.AppPurchaseSystem;

public readonly record struct PurchasableItemEmptyProperties;

public sealed class PurchasableItemSkipBreedingData() : SerializedPurchasableItemData<PurchasableItemSkipBreeding, PurchasableItemEmptyProperties>(default);

/// <summary>Every foal that is on its way is born, and every young horse grows up.</summary>
public sealed class PurchasableItemSkipBreeding(
    string uniqueId,
    PurchasableItemEmptyProperties properties,
    IBreedingService breedingService,
    IGrowingService growingService)
    : PurchasableItem<PurchasableItemEmptyProperties>(uniqueId, properties)
{
    public override void Purchase()
    {
        breedingService.SkipAllTimers();
        growingService.SkipAllTimers(isRecursively: true);
    }
}
