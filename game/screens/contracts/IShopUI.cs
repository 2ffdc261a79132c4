namespace GameCore.UI.Shop;

public interface IShopUI : IUIRootElement;
