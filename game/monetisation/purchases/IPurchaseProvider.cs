namespace GameModules.AppPurchaseSystem;

/// <summary>Knows the products, and leaves selling them to a handler that may be exchanged.</summary>
public interface IPurchaseProvider : IPurchaseHandler
{
    void SetPurchaseHandler(IPurchaseHandler handler);

    void SetPurchasableProducts(IEnumerable<PurchasableProductData> products);
}
