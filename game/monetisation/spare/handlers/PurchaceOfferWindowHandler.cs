/*
 * Puts ProductData on the window's buttons, passing IsDiscount along, and leaves all else to the
 * base handler.
 */
namespace GameCore.UI;

/// <summary>Sells a product, which the store grants.</summary>
public sealed class PurchaceOfferWindowHandler : RvOfferWindowHandler
{
    public required BriskoPurchasableProductData ProductData { get; init; }
    public bool IsDiscount { get; init; }

    protected override void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => buttons.Sell(ProductData, IsDiscount);
}
