/// <summary>
/// Gives everything away. Its buttons say so, and nobody is asked again unless the store is told to. What is daily is sold out until the
/// next day of the UTC calendar, or gems would be worth nothing; but an offer that runs is always kept.
/// </summary>
internal sealed class LocalStore(
    Outside outside, IReadOnlyList<StoreListing> listings, Template? card, World world, ISaveService saves, IPopupLifecycleService? offers)
    : IStore
{
    private const string SaveKey = "LocalStore";

    public bool AsksFirst => Mode == "ask" && card != null;

    private string Mode => outside.ModeOf("store", usual: "yes");

    private SaveData Given => field ??= saves.Load<SaveData>(SaveKey);

    private long Today => world.Clock.UtcNow.Date.Ticks;

    public bool IsSoldOut(PurchasingObjects key) =>
        Find(key).IsDaily && Given.Days.GetValueOrDefault($"{key}") == Today && offers?.IsOnOffer($"{key}") != true;

    public StoreProduct GetProduct(PurchasingObjects key) => Find(key).Product;

    public void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd)
    {
        var listing = Find(key);
        var mode = Mode;
        if (IsSoldOut(key)) outside.Answer(() => End(TransactionStatus.Failed));
        else if (AsksFirst) outside.Ask<StoreCard>(card!, Decide).Setup(listing);
        else if (mode is "yes" or "no") outside.Answer(() => Decide(mode == "yes"));
        else outside.Answer(() => End(TransactionStatus.Failed));

        void Decide(bool isYes) => End(isYes ? TransactionStatus.Success : TransactionStatus.Cancelled);

        void End(TransactionStatus status)
        {
            if (status == TransactionStatus.Success && listing.IsDaily) Note(key); // in the frame in which it is granted
            var product = listing.Product;
            var transaction = Guid.NewGuid().ToString();
            var receipt = status == TransactionStatus.Success ? ReportedPurchase.MadeUpReceipt(product.ProductId, transaction) : "";
            onEnd(new(product, status, transaction, receipt));
        }
    }

    private void Note(PurchasingObjects key)
    {
        Given.Days[$"{key}"] = Today;
        saves.Save(SaveKey, Given);
    }

    private StoreListing Find(PurchasingObjects key) =>
        listings.FirstOrDefault(listing => listing.Product.PurchasingType == key) ?? throw new ArgumentException($"The store does not list {key}.");

    [StoredAs("LocalStore+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        /// <summary>For each product the day on which it was given last, in ticks.</summary>
        public SerializableDictionary<string, long> Days = new();
    }
}
