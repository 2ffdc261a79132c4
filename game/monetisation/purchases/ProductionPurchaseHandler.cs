/*
 * Takes a purchase from the request to the store's answer. PurchaseProduct looks the product up,
 * announces it, raises IsPendingPayment and asks the store, whose answer runs Finish; that grants,
 * reports and starts the next waiting purchase. The flag and the queue are shared by both methods.
 * SetPurchasableProducts has to come first, since every lookup goes through the map that it fills.
 */
namespace GameModules.BriskoAppPurchaseSystem;

/// <summary>
/// Buys from the store, one after the other; one that asks the buyer sells nothing else meanwhile. When it answers, the items are granted, then the
/// buyer hears of it, then everybody else.
/// </summary>
internal sealed class ProductionPurchaseHandler(IStore store, IPurchasableProductHandler productHandler, AnalyticsEvents analyticsEvents, Log log)
    : IPurchaseHandler
{
    private readonly Queue<Action> _next = new(); // two presses may fall into one slow frame
    private Dictionary<string, Product> _products = [];

    public bool IsPendingPayment { get; private set; }

    public event Action<string>? OnProductPurchaseRequested;
    public event Action<string, bool>? OnProductPurchased;

    public Task InitializeAsync() => Task.CompletedTask;

    /// <summary>
    /// The new map replaces the old one as a whole. Two products with the same id, or one that is
    /// no BriskoPurchasableProductData, make this throw, and the old map stays.
    /// </summary>
    public void SetPurchasableProducts(IReadOnlyDictionary<PurchasableProductData, IReadOnlyList<IPurchasableItem>> products) =>
        _products = products.ToDictionary(
            static pair => pair.Key.Id,
            static pair => new Product(((BriskoPurchasableProductData)pair.Key).PurchaseObject, pair.Value));

    public bool IsProduct(string productId) => _products.ContainsKey(productId);

    /// <summary>
    /// Unlike PurchaseProduct, this and the other lookups by index throw KeyNotFoundException for
    /// an unknown id, so ask IsProduct first if in doubt.
    /// </summary>
    public bool IsSoldOut(string productId) => store.IsSoldOut(_products[productId].Key);

    public IPurchasableItem? GetPurchasableItem(string productId, string itemId) => _products[productId].Items.FirstOrDefault(item => item.UniqueId == itemId);

    public string GetFormattedProductPrice(string productId, float multiplier = 1) => store.GetProduct(_products[productId].Key).FormatPrice(multiplier);

    public void PurchaseProduct(string productId, Action<bool>? onPurchased)
    {
        if (!_products.TryGetValue(productId, out var product))
        {
            log.Error($"[Production] The purchasable product not found {productId}");
            onPurchased?.Invoke(false);
            return;
        }
        if (IsPendingPayment && store.AsksFirst)
        {
            log.Warning("You have to wait when last product will be purchased.");
            onPurchased?.Invoke(false);
            return;
        }
        if (IsPendingPayment)
        {
            // The whole method runs again later, so the product is then looked up afresh. The
            // caller hears nothing until that run is answered.
            _next.Enqueue(() => PurchaseProduct(productId, onPurchased));
            return;
        }
        log.Info($"[Production] Start purchasing product {productId}");
        OnProductPurchaseRequested?.Invoke(productId);
        // Raised before the store is asked: if the store answers within the call, Finish lowers
        // the flag, and raising it afterwards would block all later purchases.
        IsPendingPayment = true;
        store.BuyProduct(product.Key, result => Finish(product, result, onPurchased));
    }

    public void Dispose() { }

    private void Finish(Product product, PurchaseResult result, Action<bool>? onPurchased)
    {
        var productId = result.Definition.ProductId;
        // An exception from the buyer's callback ends here in the log; otherwise the flag would
        // stay up and the queue would stand still.
        try
        {
            if (result.Success)
            {
                productHandler.HandleProduct(product.Key, product.Items);
                log.Info($"[Production] Purchase Complete {productId}");
            }
            else log.Error($"[Production] Purchase failed {productId}");
            onPurchased?.Invoke(result.Success);
        }
        catch (Exception error) { log.Error($"[PurchaseHandler] {error.Message}"); }
        // Lowered before the event, so a listener may buy at once. With B waiting while A
        // finishes, a listener that buys C sends C to the store; the check below then sees the
        // flag up and leaves B to the Finish of C.
        IsPendingPayment = false;
        analyticsEvents.SendIAPPurchaseEvent(result.Report, valid: true);
        OnProductPurchased?.Invoke(productId, result.Success);
        if (!IsPendingPayment && _next.TryDequeue(out var next)) next();
    }

    private sealed record Product(PurchasingObjects Key, IReadOnlyList<IPurchasableItem> Items);
}
