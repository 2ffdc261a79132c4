namespace GameModules.BriskoAppPurchaseSystem;

/// <summary>A product with the key under which the store has it.</summary>
public sealed class BriskoPurchasableProductData : PurchasableProductData
{
    public required PurchasingObjects PurchaseObject { get; init; }
}
