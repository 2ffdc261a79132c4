/*
 * Gives the pony's UI button offer a container whose purchase answer is raised again as
 * OnPurchasedWithMoney here.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class PonyManagerUiButtonOffer : UiButtonOffer
{
    public event Action<bool>? OnPurchasedWithMoney;

    protected override ShowRvOfferContainer CreateContainer() =>
        new PonyManagerRvOfferContainer { OnPurchasedWithMoney = isBought => OnPurchasedWithMoney?.Invoke(isBought) };
}
