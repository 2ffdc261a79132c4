/*
 * Pays for a press by the first means that applies: the SkipRv flag in the save, a spendable
 * token, then a video; with no connection or no video ready it asks for a popup and reports an
 * unpaid press. RewardButtonUI calls Initialize, then HandleClick with a callback that ends its
 * payment state, and Destruct when it is destroyed. The result of the last press and the state of
 * the tokens decide which of the three looks is active.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Takes a skip token if there is one that the player does not keep, and otherwise shows a video.</summary>
internal sealed class RvRewardButtonClickLogic(
    RewardButtonUI view,
    RvRewardButtonClickLogicData data,
    IGameAdvertisementService advertisementService,
    IMessagingClient messagingClient,
    InternetStatusService internetStatusService,
    ISaveService saveService,
    SkipTokens tokens,
    AnalyticsEvents analyticsEvents)
    : IRewardButtonClickLogic
{
    /// <summary>
    /// Set by the result of a press and cleared by OnShow; while true it hides both the video and
    /// the token look.
    /// </summary>
    private bool _isPaid;

    public void Initialize()
    {
        messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Disposable);
        messagingClient.Subscribe<KeptTokensMessage>(OnKept, SubscriptionType.Disposable);
        OnShow();
    }

    public void OnShow()
    {
        _isPaid = false;
        UpdateLook();
    }

    public void HandleClick(Action<bool> complete)
    {
        if (saveService.Load<SkipRvSaveData>(SkipRvSaveData.SaveKey).SkipRv) End(true);
        else Pay(End);

        void End(bool isPaid)
        {
            _isPaid = isPaid;
            // The answer may come after the button is destroyed: its look is then left alone, but
            // complete still runs and clears IsPaying.
            if (view.IsAlive()) UpdateLook();
            complete(isPaid);
            if (isPaid) view.World.Routines.Start(NameNextPrice());
        }
    }

    public void Destruct()
    {
        messagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);
        messagingClient.Unsubscribe<KeptTokensMessage>(OnKept);
    }

    /// <summary>By the next frame its owner has closed whatever can be had only once. What still answers takes another press.</summary>
    private IEnumerator<Wait> NameNextPrice()
    {
        yield return Wait.Frame;
        // A button that no longer answers keeps its paid look until OnShow runs again.
        if (view.IsAlive() && view.Answers) OnShow();
    }

    private void Pay(Action<bool> complete)
    {
        if (tokens.AreSpent)
        {
            tokens.Spend();
            complete(true);
            analyticsEvents.SendRVPopupEvent(view.PlacementName, "SkipRv");
        }
        else if (internetStatusService.IsConnected && advertisementService.IsRewardedAdAvailable)
        {
            advertisementService.ShowRVPopupRewardAd(view.PlacementName, "RV", complete);
        }
        else
        {
            messagingClient.Publish(new ShowPopUpRequest(MessageType.NoInternetConnection, view.Object.Rectangle.OnWindow.Middle.AsVector3()));
            complete(false);
        }
    }

    private void OnKept(KeptTokensMessage message) => UpdateLook();

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        if (message.ResourceType == CurrencyType.SkipRv) UpdateLook();
    }

    private void UpdateLook()
    {
        data.VideoLook?.Active = !_isPaid && !tokens.AreSpent;
        data.TokenLook?.Active = !_isPaid && tokens.AreSpent;
        data.PaidLook?.Active = _isPaid;
    }
}
