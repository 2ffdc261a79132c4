/*
 * Turns the state of the daily horse offer into a show condition. Initialize subscribes to offer
 * changes, and each one that concerns the daily horse is passed on through Changed, upon which the
 * listener asks IsMet again.
 */
namespace GameCore.UI;

/// <summary>Met when there is no horse of the day to buy.</summary>
internal sealed class DailyHorsePurchasedCondition : ShowCondition
{
    private IOfferService _offerService = null!;
    private IMessagingClient _messagingClient = null!;

    /// <summary>Met while there is one.</summary>
    public bool Invert { get; init; }

    [Inject]
    private void Construct(IOfferService offerService, IMessagingClient messagingClient)
    {
        _offerService = offerService;
        _messagingClient = messagingClient;
    }

    public override void Initialize() => _messagingClient.Subscribe<OfferChangedMessage>(OnOfferChanged, SubscriptionType.Disposable);

    /// <summary>
    /// A missing offer counts as an inactive one. With an active offer and Invert false this
    /// compares true with false, so the condition is not met; with Invert true it is.
    /// </summary>
    public override bool IsMet() => _offerService.GetOffer<DailyHorseOfferContainer>(OfferType.DailyHorse) is { IsActive: true } == Invert;

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<OfferChangedMessage>(OnOfferChanged);

    private void OnOfferChanged(OfferChangedMessage message)
    {
        if (message.OfferType != OfferType.DailyHorse) return;
        // Listening ends before Changed is raised, once the condition is met.
        if (IsMet()) _messagingClient.Unsubscribe<OfferChangedMessage>(OnOfferChanged);
        CallChanged();
    }
}
