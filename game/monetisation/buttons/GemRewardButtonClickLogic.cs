/*
 * Pays for a reward button's clicks with gems. Initialize, showing, a new price and each change in
 * the gem count all lead to UpdateInteractable, which blocks the button while the price cannot be
 * paid. HandleClick checks again, then takes the gems, reports and approves; a refusal goes on to
 * HandleCancel. Destruct ends the subscription that Initialize made.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// Takes gems. With too few of them the button is blocked, and a touch opens the offer that sells some, or says where there are some while that
/// has none.
/// </summary>
internal sealed class GemRewardButtonClickLogic(
    RewardButtonUI view,
    GemRewardButtonClickLogicData data,
    IGameResourcesService resourcesService,
    IMessagingClient messagingClient,
    AnalyticsEvents analyticsEvents)
    : IRewardButtonClickLogic
{
    private const string NotEnough = "Not enough gems. Look in the shop!";

    private bool HasEnough => resourcesService.GetCount(CurrencyType.Gem) >= data.GemPrice;

    public void Initialize()
    {
        messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Disposable);
        SetPrice(data.GemPrice);
    }

    public void OnShow() => UpdateInteractable();

    public void SetPrice(int price)
    {
        data.GemPrice = price;
        if (data.GemPriceText != null) data.GemPriceText.Value = string.Format(data.GemPriceFormat, price);
        UpdateInteractable();
    }

    public void HandleClick(Action<bool> complete)
    {
        UpdateInteractable();
        // A price of zero or less counts as not set and is refused, not given away.
        if (data.GemPrice <= 0 || !HasEnough)
        {
            complete(false);
            HandleCancel();
            return;
        }
        resourcesService.RemoveResource(new(CurrencyType.Gem, data.GemPrice));
        analyticsEvents.SendRVPopupEvent(view.PlacementName, "Gem");
        complete(true);
    }

    public void HandleCancel()
    {
        // A button blocked for its price alone stops here: with a price of 0, any count of 0 or
        // more is enough, so no offer appears.
        if (HasEnough) return;
        var request = new ShowRvOfferContainer();
        messagingClient.Publish(new ShowRvOfferMessage(RvOfferWindowType.GemOffer, request));
        // Read straight after publishing, so whoever takes the request has to mark it accepted
        // during that call.
        if (!request.IsAccepted) messagingClient.Publish(ShowPopUpTextRequest.Over(view, NotEnough));
    }

    public void Destruct() => messagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        if (message.ResourceType == CurrencyType.Gem) UpdateInteractable();
    }

    private void UpdateInteractable() => view.SetInteractableBlock(this, isBlocked: data.GemPrice <= 0 || !HasEnough);
}
