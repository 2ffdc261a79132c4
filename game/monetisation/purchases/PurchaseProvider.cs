/*
 * Stands between callers and a handler that can be exchanged: it keeps the products, forwards
 * calls and passes the handler's two events on as its own. Products and handler may come in either
 * order, as whichever is second causes the products to be handed over. Listeners subscribe here
 * and so stay connected when the handler changes.
 */
namespace GameModules.AppPurchaseSystem;

internal class PurchaseProvider(IPurchasableProductFactory productFactory, IPurchasableItemFactory itemFactory) : IPurchaseProvider
{
    private IReadOnlyDictionary<PurchasableProductData, IReadOnlyList<IPurchasableItem>>? _products;
    private IPurchaseHandler? _handler;

    /// <summary>
    /// Without a handler nothing is pending, so this answers false, where the forwarding methods
    /// throw through the Handler property.
    /// </summary>
    public bool IsPendingPayment => _handler is { IsPendingPayment: true };

    public event Action<string>? OnProductPurchaseRequested;
    public event Action<string, bool>? OnProductPurchased;

    private IPurchaseHandler Handler => _handler ?? throw new InvalidOperationException("Nothing is sold before the purchases have started.");

    public Task InitializeAsync() => Task.CompletedTask;

    public void SetPurchaseHandler(IPurchaseHandler handler)
    {
        // Checked before the current handler is dropped, so that a refused call leaves it in
        // place. A provider that forwarded to itself would never return.
        if (handler == this) throw new ArgumentException("Handler can't be set to itself.");
        DropHandler();
        _handler = handler;
        handler.OnProductPurchaseRequested += TellRequested;
        handler.OnProductPurchased += TellPurchased;
        if (_products != null) handler.SetPurchasableProducts(_products);
    }

    /// <summary>
    /// Items are made here and now, through the product factory, and not when first asked for; a
    /// later handler receives these same items. The same product listed twice throws.
    /// </summary>
    public void SetPurchasableProducts(IEnumerable<PurchasableProductData> products) =>
        SetPurchasableProducts(products.ToDictionary(static product => product, product => productFactory.Create(product, itemFactory)));

    public void SetPurchasableProducts(IReadOnlyDictionary<PurchasableProductData, IReadOnlyList<IPurchasableItem>> products)
    {
        _products = products;
        _handler?.SetPurchasableProducts(products);
    }

    public void PurchaseProduct(string productId, Action<bool>? onPurchased) => Handler.PurchaseProduct(productId, onPurchased);

    public bool IsProduct(string productId) => Handler.IsProduct(productId);

    public bool IsSoldOut(string productId) => Handler.IsSoldOut(productId);

    public IPurchasableItem? GetPurchasableItem(string productId, string itemId) => Handler.GetPurchasableItem(productId, itemId);

    public string GetFormattedProductPrice(string productId, float multiplier = 1) => Handler.GetFormattedProductPrice(productId, multiplier);

    public void Dispose()
    {
        DropHandler();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Unsubscribes before disposing, so nothing that the old handler raises while it is disposed
    /// of gets through. With no handler it does nothing, which lets Dispose be called twice.
    /// </summary>
    private void DropHandler()
    {
        if (_handler == null) return;
        _handler.OnProductPurchaseRequested -= TellRequested;
        _handler.OnProductPurchased -= TellPurchased;
        _handler.Dispose();
        _handler = null;
    }

    private void TellRequested(string productId) => OnProductPurchaseRequested?.Invoke(productId);

    private void TellPurchased(string productId, bool isSuccess) => OnProductPurchased?.Invoke(productId, isSuccess);
}
