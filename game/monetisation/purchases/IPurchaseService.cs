namespace GameModules.AppPurchaseSystem;

/// <summary>The one door to products, their prices and their purchase.</summary>
public interface IPurchaseService : IPurchaseProvider
{
    /// <summary>Makes the items of all products.</summary>
    void Initialize();

    /// <summary>Connects the store.</summary>
    Task OnInitialized();

    /// <summary>All items of a product, in their order.</summary>
    IEnumerable<IPurchasableItem> GetPurchasableItems(PurchasableProductData product) =>
        product.IdentifiedPurchasableItemsData.Select(item => GetPurchasableItem(product.Id, item.Id)).OfType<IPurchasableItem>();
}
