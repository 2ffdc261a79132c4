namespace GameCore;

/// <summary>One item of a card in the shop. When it is bought, its pictures fly to the shop's bar.</summary>
public sealed class UIShopResourceCell : UIBaseResourceCell
{
    private IShopUI _shopUI = null!;
    private UIShopResourcesAnimator _uiResourcesAnimator = null!;

    public override void OnPay()
    {
        var currency = (Container as PurchasableItemResourceContainerData)?.CurrencyType ?? CurrencyType.None;
        _uiResourcesAnimator.PlayMoneyAnimation(Object.Rectangle, _shopUI.GetResourceTransform(currency), Container?.Sprite);
    }

    [Inject]
    private void Construct(IShopUI shopUI, UIShopResourcesAnimator uiResourcesAnimator)
    {
        _shopUI = shopUI;
        _uiResourcesAnimator = uiResourcesAnimator;
    }
}
