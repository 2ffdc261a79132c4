namespace GameCore.UI.Shop;

public interface IShopUI : IUIRootElement
{
    IUIShopUnit? FindUnit(string unitId);

    /// <summary>Shows the shop and scrolls until the unit is so far below its top.</summary>
    void OpenToUnit(IUIShopUnit unit, float topOffset, Action? onCompleted);
}
