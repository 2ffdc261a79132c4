namespace KestrumTemplates.RvPlacements;

/// <summary>Beside the buttons that add time to a timer, one sells a product, never at a discount.</summary>
public sealed class TimerPurchaseHandlerStrategy : DefaultHandlerStrategy
{
    public BriskoPurchasableProductData? ProductData { get; init; }

    public override void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => buttons.Sell(ProductData);
}
