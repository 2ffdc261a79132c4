namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// Buys a product from the store. After a purchase the button stays blocked until its owner calls <see cref="Release"/>, and until the
/// next day if the store has no more of it.
/// </summary>
internal sealed class PaymentRewardButtonClickLogic(
    RewardButtonUI view,
    PaymentRewardButtonClickLogicData data,
    IPurchaseService purchaseService,
    AnalyticsEvents analyticsEvents)
    : IRewardButtonClickLogic
{
    private string _productId = "";

    /// <summary>A button that was given no product sells the one that its placement is named after.</summary>
    private string ProductId => !purchaseService.IsProduct(_productId) && purchaseService.IsProduct(view.PlacementName) ? view.PlacementName : _productId;

    public void SetProductId(string productId)
    {
        _productId = productId;
        WritePrices();
    }

    public void SetDiscountActive(bool active) => data.IsDiscount = active;

    /// <summary>The product may be bought again.</summary>
    public void Release()
    {
        view.RemoveInteractableBlock(this);
        WritePrices();
    }

    public void Initialize()
    {
        Destruct(); // it may be asked for more than once
        data.NextDay?.OnReset += WritePrices;
    }

    public void Destruct() => data.NextDay?.OnReset -= WritePrices;

    public void OnShow() => WritePrices();

    public void OnShowComplete()
    {
        if (data.CurveTweensMediator is not { } discount) return;
        discount.Object.Active = data.IsDiscount;
        if (data.IsDiscount) discount.PlayAll();
    }

    public void HandleClick(Action<bool> complete)
    {
        if (purchaseService.IsProduct(ProductId) && purchaseService.IsSoldOut(ProductId)) // since it was shown
        {
            WritePrices();
            complete(false);
            return;
        }
        view.AddInteractableBlock(this);
        purchaseService.PurchaseProduct(ProductId, isBought =>
        {
            if (!isBought) Release();
            analyticsEvents.SendRVPopupEvent(view.PlacementName, isBought ? "Paid" : "CancelPaid");
            complete(isBought);
        });
    }

    private void WritePrices()
    {
        var id = ProductId;
        if (!purchaseService.IsProduct(id)) return;
        var isSoldOut = purchaseService.IsSoldOut(id);
        view.SetInteractableBlock(data, isSoldOut);
        data.NextDay?.Enabled = isSoldOut;
        if (!isSoldOut) data.PriceText?.Value = purchaseService.GetFormattedProductPrice(id);
        if (data is { IsDiscount: true, DiscountText: { } before }) before.Value = purchaseService.GetFormattedProductPrice(id, data.DiscountMultiplier);
    }
}
