namespace KestrumTemplates.RvPlacements;

/// <summary>Sells a product, which the store grants.</summary>
public class PurchaseHandlerStrategy : DefaultHandlerStrategy
{
    private IPurchaseService _store = null!;

    public BriskoPurchasableProductData? ProductData { get; init; }
    public bool IsDiscount { get; init; }

    /// <summary>What is daily may have been taken in the shop.</summary>
    public override bool HasSomething => ResolveProduct() is not { } product || !_store.IsSoldOut(product.Id);

    public override void Initialize(Container container) => _store = container.Get<IPurchaseService>();

    public override void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => buttons.Sell(ResolveProduct(), IsDiscount);

    protected virtual BriskoPurchasableProductData? ResolveProduct() => ProductData;
}
