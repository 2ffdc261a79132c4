namespace GameCore.Gameplay.Advertisement;

public sealed class PonyManagerRvOfferContainer : ShowRvOfferContainer
{
    public Action<bool>? OnPurchasedWithMoney { get; init; }
}
