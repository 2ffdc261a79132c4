/*
 * Turns a product into the data that cells show: the purchase service lists its items, and each
 * item makes its own container or is dropped.
 */
namespace GameCore.UI.Resources;

internal sealed class UIResourceCellsContainersExtractor(IPurchaseService purchaseService) : IUIResourceCellsContainersExtractor
{
    public List<PurchasableItemContainerData> CollectAllContainers(PurchasableProductData? productData) =>
        productData == null ? [] : [.. purchaseService.GetPurchasableItems(productData).Select(ContainerOf).OfType<PurchasableItemContainerData>()];

    /// <summary>
    /// Filters the full list by type, which keeps its order; a null product gives an empty list.
    /// </summary>
    public List<PurchasableItemResourceContainerData> CollectContainers(PurchasableProductData? productData) =>
        [.. CollectAllContainers(productData).OfType<PurchasableItemResourceContainerData>()];

    /// <summary>
    /// True for an item whose container is a resource one, whichever the currency; a null item
    /// gives false.
    /// </summary>
    public bool TryGetHardCurrencyContainer(IPurchasableItem? purchasableItem, [NotNullWhen(true)] out PurchasableItemResourceContainerData? container) =>
        (container = ContainerOf(purchasableItem) as PurchasableItemResourceContainerData) != null;

    private static PurchasableItemContainerData? ContainerOf(IPurchasableItem? item) =>
        item != null && item.TryCreateContainerData(out var container) ? container : null;
}
