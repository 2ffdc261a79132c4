namespace GameCore.UI;

/// <summary>Answers the pony's own requests only, and sells a product beside its other buttons.</summary>
public sealed class PonyManagerRvWindowHandler : RvOfferWindowHandler
{
    public required BriskoPurchasableProductData ProductData { get; init; }

    protected override Type ContainerType => typeof(PonyManagerRvOfferContainer);

    protected override void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => buttons.Sell(ProductData);
}
