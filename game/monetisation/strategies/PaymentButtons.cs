namespace KestrumTemplates.RvPlacements;

internal static class PaymentButtons
{
    /// <summary>Lets the first button that pays in the store sell this product.</summary>
    public static void Sell(this IReadOnlyList<RewardButtonUI> buttons, PurchasableProductData? product, bool isDiscount = false)
    {
        var button = buttons.FirstOrDefault(static button => button.Type == ButtonType.Payment);
        if (product == null || button?.ClickLogic is not PaymentRewardButtonClickLogic payment) return;
        payment.SetDiscountActive(isDiscount);
        payment.SetProductId(product.Id);
    }
}
