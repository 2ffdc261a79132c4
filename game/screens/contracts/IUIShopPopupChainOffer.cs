namespace GameCore.UI.Shop.Popups;

/// <summary>Gifts in a row, each after the other.</summary>
public interface IUIShopPopupChainOffer : IUIRootElement
{
    /// <summary>The gift whose turn it is.</summary>
    IBundleReward SelectedBundle { get; }
}
