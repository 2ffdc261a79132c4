namespace GameModules.BreakableSystem;

/// <summary>
/// Offers to let a zone grow back at once: whenever its panel is pressed, and by itself at the first pause after its time has begun. Who has taken or
/// left it is not asked again for as long as the zone would have taken to grow back.
/// </summary>
public sealed class RestoreTimerController : Component, IInitializable
{
    private IMessagingClient _messagingClient = null!;
    private ISaveService _saveService = null!;
    private UserTimeTracker _userTime = null!;
    private IOfferMoment? _moment;
    private Routine _waiting;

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
        _waiting.Stop();
        if (View.Timer != null) View.Timer.OnStart -= OfferNewRun;
        RestoreButton.OnClicked -= Offer;
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient, ISaveService saveService, UserTimeTracker userTime, IOfferMoment? moment = null)
    {
        _messagingClient = messagingClient;
        _saveService = saveService;
        _userTime = userTime;
        _moment = moment;
    }

    private void OfferNewRun(Timer timer, TimeSpan left)
    {
        if (timer is not SavableTimer { PassedTimeInSeconds: 0 } run || HasAnsweredWithin(run.TotalTimeInSeconds)) return;
        _waiting.Stop();
        if (_moment != null) _waiting = World.Routines.Start(_moment.Await(Offer));
        else Offer();
    }

    private void Offer() =>
        _messagingClient.Publish(new ShowRvOfferMessage(
            RvOfferWindowType.Restore,
            new() { WindowName = WindowName, RewardText = RewardText, Callback = Answer }));

    /// <summary>The state comes first: a zone in play then puts it back itself, and one that is not sees it when it starts.</summary>
    private void Answer(bool isTaken)
    {
        _waiting.Stop();
        _saveService.Save(View.Data.OfferKey, new RestoreOfferSaveData { AnsweredAtTicks = _userTime.CurrentDateTime.Ticks });
        if (!isTaken || View.Timer is not { } timer) return;
        var state = _saveService.Load<RestoreStateSaveData>(View.Data.StateKey);
        state.Status = RestoreStatus.FinishedEarly;
        _saveService.Save(View.Data.StateKey, state);
        timer.Complete();
    }

    /// <summary>An answer from a time that is yet to come was given before the clock was set back, and does not count.</summary>
    private bool HasAnsweredWithin(int seconds)
    {
        var since = _userTime.CurrentDateTime.Ticks - _saveService.Load<RestoreOfferSaveData>(View.Data.OfferKey).AnsweredAtTicks;
        return since >= 0 && since < seconds * TimeSpan.TicksPerSecond;
    }
}
