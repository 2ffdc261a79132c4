/*
 * Gives the pony's interactable offer a container whose purchase answer is passed on to whoever
 * listens to OnPurchasedWithMoney here.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class PonyCollectManagerInteractableOffer : InteractableOfferBase
{
    public event Action<bool>? OnPurchasedWithMoney;

    protected override ShowRvOfferContainer CreateContainer() =>
        new PonyManagerRvOfferContainer { OnPurchasedWithMoney = isBought => OnPurchasedWithMoney?.Invoke(isBought) };
}
