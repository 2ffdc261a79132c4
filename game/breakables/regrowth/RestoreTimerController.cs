namespace GameModules.BreakableSystem;

/// <summary>Offers to let a zone grow back at once: by itself when its time begins, and whenever its panel is pressed.</summary>
public sealed class RestoreTimerController : Component, IInitializable
{
    private IMessagingClient _messagingClient = null!;
    private ISaveService _saveService = null!;

    public required RestoreTimerView View { get; init; }
    public required BaseButtonUI RestoreButton { get; init; }
    public string RewardText { get; init; } = "";
    public string WindowName { get; init; } = "";

    public void Initialize()
    {
        View.Initialize();
        View.Timer!.OnStart += OfferNewRun;
        RestoreButton.OnClicked += Offer;
    }

    protected override void OnDestroyed()
    {
        if (View.Timer != null) View.Timer.OnStart -= OfferNewRun;
        RestoreButton.OnClicked -= Offer;
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient, ISaveService saveService)
    {
        _messagingClient = messagingClient;
        _saveService = saveService;
    }

    private void OfferNewRun(Timer timer, TimeSpan left)
    {
        if (timer is SavableTimer { PassedTimeInSeconds: 0 }) Offer();
    }

    private void Offer() =>
        _messagingClient.Publish(new ShowRvOfferMessage(
            RvOfferWindowType.Restore,
            new() { WindowName = WindowName, RewardText = RewardText, Callback = Answer }));

    /// <summary>The state comes first: a zone in play then puts it back itself, and one that is not sees it when it starts.</summary>
    private void Answer(bool isTaken)
    {
        if (!isTaken || View.Timer is not { } timer) return;
        var state = _saveService.Load<RestoreStateSaveData>(View.Data.StateKey);
        state.Status = RestoreStatus.FinishedEarly;
        _saveService.Save(View.Data.StateKey, state);
        timer.Complete();
    }
}
