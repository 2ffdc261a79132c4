/*
 * Ties a shop card to the daily horse offer instead of a fixed product. The offer is looked up at
 * each use, and a message about it renews the picture, the visibility and the button. The
 * availability check replaces the base one, so ProductData and LifecycleWindowType have no say in
 * it.
 */
namespace GameCore.UI.Shop;

/// <summary>The card of the daily horse. It stays away for as long as there is none.</summary>
public sealed class UIShopDailyHorseOffer : UIShopOffer
{
    private IOfferService _offerService = null!;
    private SceneObject? _preview;

    /// <summary>Where the offer's own picture of the horse is put.</summary>
    public required SceneObject PreviewParent { get; init; }

    protected override bool IsAvailable => IsTaskComplete && Offer is { IsActive: true };

    private DailyHorseOfferContainer? Offer => _offerService.GetOffer<DailyHorseOfferContainer>(OfferType.DailyHorse);

    public override void Initialize()
    {
        base.Initialize();
        MessagingClient.Subscribe<OfferChangedMessage>(FollowOffer, SubscriptionType.Disposable);
        Refresh();
    }

    protected override void SetupButton()
    {
        // Without an offer the button is left as it was.
        if (Offer is { } offer) RewardButton.Sell(offer.Product.Id);
    }

    protected override void OnDestroyed()
    {
        MessagingClient.Unsubscribe<OfferChangedMessage>(FollowOffer);
        base.OnDestroyed();
    }

    [Inject]
    private void ConstructOffer(IOfferService offerService) => _offerService = offerService;

    private void FollowOffer(OfferChangedMessage message)
    {
        if (message.OfferType != OfferType.DailyHorse) return;
        Refresh();
        SetupButton();
    }

    private void Refresh()
    {
        // The old picture goes first, so that copies do not pile up under PreviewParent.
        _preview?.Destroy();
        _preview = Offer is { IsActive: true, UIPrefab: { } picture } ? picture.Copy(Object.Container, PreviewParent) : null;
        UpdateVisibilityAfterPurchase();
    }
}
