namespace KestrumTemplates.RvPlacements;

/// <summary>Sells a product, which the store grants.</summary>
public class PurchaseHandlerStrategy : DefaultHandlerStrategy
{
    public BriskoPurchasableProductData? ProductData { get; init; }
    public bool IsDiscount { get; init; }

    public override void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => buttons.Sell(ResolveProduct(), IsDiscount);

    protected virtual BriskoPurchasableProductData? ResolveProduct() => ProductData;
}
