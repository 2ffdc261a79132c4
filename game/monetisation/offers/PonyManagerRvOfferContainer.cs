/*
 * Adds one optional callback, taking a bool, to an offer request.
 */
namespace GameCore.Gameplay.Advertisement;

internal sealed class PonyManagerRvOfferContainer : ShowRvOfferContainer
{
    public Action<bool>? OnPurchasedWithMoney { get; init; }
}
