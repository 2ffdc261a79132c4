namespace GameModules.AppPurchaseSystem;

/// <summary>Sells products, one at a time.</summary>
public interface IPurchaseHandler : IDisposable
{
    bool IsPendingPayment { get; }

    /// <summary>The store is asked for the product with this id.</summary>
    event Action<string>? OnProductPurchaseRequested;

    /// <summary>The store has answered: whether the product with this id was bought.</summary>
    event Action<string, bool>? OnProductPurchased;

    Task InitializeAsync();

    void SetPurchasableProducts(IReadOnlyDictionary<PurchasableProductData, IReadOnlyList<IPurchasableItem>> products);

    /// <summary>Answers once, whether it was bought. Its items are granted by then, in the same frame.</summary>
    void PurchaseProduct(string productId, Action<bool>? onPurchased);

    bool IsProduct(string productId);

    /// <summary>Until the next day.</summary>
    bool IsSoldOut(string productId);

    /// <summary>To be shown, or to be granted as a gift.</summary>
    IPurchasableItem? GetPurchasableItem(string productId, string itemId);

    /// <summary>As in "4.99 USD".</summary>
    string GetFormattedProductPrice(string productId, float multiplier = 1);
}
