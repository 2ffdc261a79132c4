namespace GameCore.Gameplay.Advertisement;

/// <summary>Takes a skip token if there is one that the player does not keep, and otherwise shows a video.</summary>
internal sealed class RvRewardButtonClickLogic(
    RewardButtonUI view,
    RvRewardButtonClickLogicData data,
    IGameAdvertisementService advertisementService,
    IMessagingClient messagingClient,
    InternetStatusService internetStatusService,
    ISaveService saveService,
    IGameResourcesService resourcesService,
    AnalyticsEvents analyticsEvents)
    : IRewardButtonClickLogic
{
    private bool PaysWithToken =>
        resourcesService.GetCount(CurrencyType.SkipRv) >= 1 && !saveService.Load<KeptTokensSaveData>(KeptTokensSaveData.Key).AreKept;

    public void Initialize()
    {
        messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Disposable);
        messagingClient.Subscribe<KeptTokensMessage>(OnKept, SubscriptionType.Disposable);
        UpdateLook();
    }

    public void HandleClick(Action<bool> complete)
    {
        if (saveService.Load<SkipRvSaveData>(SkipRvSaveData.SaveKey).SkipRv)
        {
            complete(true);
        }
        else if (PaysWithToken)
        {
            resourcesService.RemoveResource(new(CurrencyType.SkipRv, 1));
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

    public void Destruct()
    {
        messagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);
        messagingClient.Unsubscribe<KeptTokensMessage>(OnKept);
    }

    private void OnKept(KeptTokensMessage message) => UpdateLook();

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        if (message.ResourceType == CurrencyType.SkipRv) UpdateLook();
    }

    private void UpdateLook()
    {
        var paysWithToken = PaysWithToken;
        data.VideoLook?.Active = !paysWithToken;
        data.TokenLook?.Active = paysWithToken;
    }
}
