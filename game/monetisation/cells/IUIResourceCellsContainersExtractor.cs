namespace GameCore.UI.Resources;

/// <summary>Tells how the items of a product are shown, in their order.</summary>
public interface IUIResourceCellsContainersExtractor
{
    /// <summary>All that have a picture.</summary>
    List<PurchasableItemContainerData> CollectAllContainers(PurchasableProductData? productData);

    /// <summary>The currencies alone.</summary>
    List<PurchasableItemResourceContainerData> CollectContainers(PurchasableProductData? productData);

    bool TryGetHardCurrencyContainer(IPurchasableItem? purchasableItem, [NotNullWhen(true)] out PurchasableItemResourceContainerData? container);
}
