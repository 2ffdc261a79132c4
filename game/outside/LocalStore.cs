/// <summary>Gives everything away. Its buttons say so, and nobody is asked again unless the store is told to. It keeps no record.</summary>
internal sealed class LocalStore(Outside outside, IReadOnlyList<StoreListing> listings, Template? card) : IStore
{
    public StoreProduct GetProduct(PurchasingObjects key) => Find(key).Product;

    public void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd)
    {
        var listing = Find(key);
        var mode = outside.ModeOf("store", usual: "yes");
        if (mode == "ask" && card != null) outside.Ask<StoreCard>(card, Decide).Setup(listing);
        else if (mode is "yes" or "no") outside.Answer(() => Decide(mode == "yes"));
        else outside.Answer(() => End(TransactionStatus.Failed));

        void Decide(bool isYes) => End(isYes ? TransactionStatus.Success : TransactionStatus.Cancelled);

        void End(TransactionStatus status)
        {
            var product = listing.Product;
            var transaction = Guid.NewGuid().ToString();
            var receipt = status == TransactionStatus.Success ? ReportedPurchase.MadeUpReceipt(product.ProductId, transaction) : "";
            onEnd(new(product, status, transaction, receipt));
        }
    }

    private StoreListing Find(PurchasingObjects key) =>
        listings.FirstOrDefault(listing => listing.Product.PurchasingType == key) ?? throw new ArgumentException($"The store does not list {key}.");
}
