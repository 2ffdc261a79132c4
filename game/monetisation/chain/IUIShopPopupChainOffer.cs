namespace GameCore.UI.Shop.Popups;

/// <summary>Gifts in a row, each after the other.</summary>
public interface IUIShopPopupChainOffer : IUIRootElement
{
    /// <summary>The gift whose turn it is, or the last one when all are claimed.</summary>
    IBundleReward SelectedBundle { get; }

    event Action<IBundleReward>? OnRewardClaimed;

    /// <summary>Before each show.</summary>
    void Setup(ChainBundleData bundle);
}
