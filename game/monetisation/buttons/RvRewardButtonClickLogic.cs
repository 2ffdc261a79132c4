namespace GameCore.Gameplay.Advertisement;

/// <summary>Takes a skip token if there is one, and otherwise shows a video.</summary>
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
    private bool HasToken => resourcesService.GetCount(CurrencyType.SkipRv) >= 1;

    public void Initialize()
    {
        messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Disposable);
        UpdateLook();
    }

    public void HandleClick(Action<bool> complete)
    {
        if (saveService.Load<SkipRvSaveData>(SkipRvSaveData.SaveKey).SkipRv)
        {
            complete(true);
        }
        else if (HasToken)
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

    public void Destruct() => messagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        if (message.ResourceType == CurrencyType.SkipRv) UpdateLook();
    }

    private void UpdateLook()
    {
        if (data.VideoLook != null) data.VideoLook.Active = !HasToken;
        if (data.TokenLook != null) data.TokenLook.Active = HasToken;
    }
}
