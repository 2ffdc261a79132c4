/*
 * Holds the list of products and finds one by its key with a linear search, in which the first
 * match wins and a key without a product throws.
 */
namespace GameModules.AppPurchaseSystem;

/// <summary>Everything that is sold.</summary>
public sealed class PurchaseServiceConfig
{
    public required IReadOnlyList<BriskoPurchasableProductData> PurchasableProductsData { get; init; }

    public BriskoPurchasableProductData this[PurchasingObjects key] =>
        PurchasableProductsData.FirstOrDefault(product => product.PurchaseObject == key) ?? throw new ArgumentException($"No product is sold as {key}.");
}
