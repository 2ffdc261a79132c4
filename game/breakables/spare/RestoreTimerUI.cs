namespace GameModules.BreakableSystem;

/// <summary>A countdown of its own beside a zone, begun by a message. Its button opens the offer to let the zone grow back.</summary>
internal sealed class RestoreTimerUI : TimerViewBaseUI
{
    private IMessagingClient _messagingClient = null!;
    private string _name = ""; // by which messages know it

    public required BaseButtonUI RestoreButton { get; init; }
    public string RewardText { get; init; } = "";
    public string WindowName { get; init; } = "";

    public override void Initialize()
    {
        base.Initialize();
        _messagingClient.Subscribe<RestoreTimerStarted>(Begin, SubscriptionType.Disposable);
        RestoreButton.OnClicked += Offer;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _messagingClient.Unsubscribe<RestoreTimerStarted>(Begin);
        RestoreButton.OnClicked -= Offer;
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient, BreakableGroupInitializerData data)
    {
        _messagingClient = messagingClient;
        _name = data.UniqueID + ":RestoreTimer";
        TimerKey = _name.Replace(':', '.'); // it becomes the name of a file
    }

    /// <summary>A run that still has time left goes on.</summary>
    private void Begin(RestoreTimerStarted message)
    {
        if (message.TimerKey == _name) Timer!.Start(message.DurationSeconds, ignoreTimeScale: true);
    }

    private void Offer() =>
        _messagingClient.Publish(new ShowRvOfferMessage(RvOfferWindowType.Restore, new() { WindowName = WindowName, RewardText = RewardText }));
}
