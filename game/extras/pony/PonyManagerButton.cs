/*
 * Shows or hides the pony's button and links it to the messages around him. Initialize decides
 * from the scene and the saved place whether it is there from the start; later a
 * ShowPonyButtonMessage brings it in. A press is published as a focus request, and each collection
 * message plays the added amount.
 */
namespace GameCore.UI;

/// <summary>Is there once the pony is. It shows what he brings in, and a press swings the camera over to him.</summary>
public sealed class PonyManagerButton : Component, IInitializable
{
    private IMessagingClient _messagingClient = null!;
    private ISaveService _saveService = null!;

    /// <summary>The record of his place's builder.</summary>
    public required string UniqueID { get; init; }

    /// <summary>Where he works. Anywhere else a press would lead nowhere, so it stays away.</summary>
    public required string SceneName { get; init; }

    public required TimerUI TimerUI { get; init; }
    public Color Color { get; init; } = Color.White;
    public required PonyManagerUiButtonOffer UiButtonOffer { get; init; }
    public required BounceNarrativeTween BounceNarrativeTween { get; init; }
    public required AddMoneyUIFeel AddMoneyUIFeel { get; init; }
    public PonyManagerUIActivityIndicator? UiActivityIndicator { get; init; }

    [Inject]
    private void Construct(IMessagingClient messagingClient, ISaveService saveService)
    {
        _messagingClient = messagingClient;
        _saveService = saveService;
    }

    public void Initialize()
    {
        var isAtHome = Object.Container.Get<Scene>().Name == SceneName;
        // The scene is checked first, so the place's record is loaded only at home.
        if (isAtHome && _saveService.Load<PlaceBuilder.SaveData>(UniqueID).IsPlaced) BounceNarrativeTween.Show();
        else BounceNarrativeTween.HideImmediately();
        ShowWorkingForGood();
        // ShowWorkingForGood has just made the offer inactive, so a press arrives through this
        // event and asks for the camera instead of an offer.
        UiButtonOffer.OnUseInactiveButton += AskForFocus;
        _messagingClient.Subscribe<ShowPonyButtonMessage>(Show, SubscriptionType.Disposable);
        _messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed()
    {
        UiButtonOffer.OnUseInactiveButton -= AskForFocus;
        _messagingClient.Unsubscribe<ShowPonyButtonMessage>(Show);
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(Count);
    }

    private void ShowWorkingForGood()
    {
        TimerUI.IsActive = false;
        UiButtonOffer.IsActive = false;
        TimerUI.SetCustomText("Forever");
        TimerUI.SetColor(Color);
        UiActivityIndicator?.SwitchOff();
    }

    /// <summary>
    /// PonyCollectManagerOffer publishes this for a newly built place, not for a restored one,
    /// which Initialize covers from the save.
    /// </summary>
    private void Show(ShowPonyButtonMessage message) => BounceNarrativeTween.Show();

    private void AskForFocus() => _messagingClient.Publish(new OnCameraFocusOnPonyMessage());

    private void Count(ResourceUpdateMessage message)
    {
        // Passes on this one delivery, not the sum so far.
        if (PonyCollectManagerOffer.IsCollection(message)) AddMoneyUIFeel.AddMoney(message.ChangeAmount);
    }
}
