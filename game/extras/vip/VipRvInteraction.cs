/*
 * Runs the wait of one special rider at an interactable place. StartInteraction stores horse and
 * guest and starts the timer; the area, a message or the end of time leads to Ask, which publishes
 * the offer, and the window replies through Answer. A non-null _customerActor means that the
 * matter is open, and _isAsking that a window is. VipState in the shared container decides whether
 * a refusal is final. Answer and InterruptInteraction both end the wait through StopWaiting.
 */
namespace GameModules.InteractableSystem;

/// <summary>
/// The famous guest waves and waits for a while. Whoever takes her offer is paid more by her later on. When her time is over she
/// asks once more by herself; left then, she pays nothing at all. Her time stands still in great moments, and its last second until the
/// rider pauses. Ordinary guests pass.
/// </summary>
public sealed class VipRvInteraction : TickTimeInteractionBehavior
{
    private const float LastSecond = 1;

    private IMessagingClient _messagingClient = null!;
    private VipContainer _vipContainer = null!;
    private ICameraController? _cameraController;
    private QuietMoment? _quiet;
    private HorseActor? _horseActor;
    private CustomerActor? _customerActor; // while she waits
    private bool _isAsking;

    public required InteractableArea InteractableArea { get; init; }
    public required TimeDisplay TimeDisplay { get; init; }
    public string RewardText { get; init; } = "";
    public string TimerId { get; init; } = VipTimerUI.Id;
    public string OpenWindowName { get; init; } = "Vip Guest";
    public string LastTimeWindowName { get; init; } = "Last Time";
    public ParticleEmitter? ParticleSuccess { get; init; }
    public ParticleEmitter? ParticleCancel { get; init; }
    public float DurationCameraMove { get; init; } = 2;
    public float DelayCameraMove { get; init; }

    /// <summary>Where she will pay.</summary>
    public AddIncomeInteractionBehavior? Payment { get; set; }

    /// <summary>She is here, and nobody has answered her yet.</summary>
    public bool IsWaiting => _customerActor != null;

    /// <summary>
    /// With a _quiet and no open window, 5 seconds left stand still only while IsGreat, but 0.8
    /// seconds left stand still until IsNow. An open window lets time run in either case.
    /// </summary>
    protected override bool IsTimePassing => _quiet == null || _isAsking || (Left > LastSecond ? !_quiet.IsGreat : _quiet.IsNow);

    private CustomerAnimatorController? Animator => _customerActor.IsAlive() ? _customerActor.Object.Get<CustomerAnimatorController>() : null;

    [Inject]
    private void Construct(
        IMessagingClient messagingClient, VipContainer vipContainer, ICameraController? cameraController = null, QuietMoment? quiet = null)
    {
        _messagingClient = messagingClient;
        _vipContainer = vipContainer;
        _cameraController = cameraController;
        _quiet = quiet;
    }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        InteractableArea.HideImmediately();
        TimeDisplay.HideImmediately();
        InteractableArea.OnAreaEnter += OnAreaEnter;
        _messagingClient.Subscribe<OpenPopupToVip>(OnOpenPopup, SubscriptionType.Disposable);
        _messagingClient.Subscribe<CameraFocusToVip>(OnCameraFocus, SubscriptionType.Disposable);
    }

    public override void StartInteraction()
    {
        // Anyone but a rewarding horse with a CustomerActor as rider is completed at once, and the
        // fields stay null.
        if (InteractablePlace.InteractingEntity is not HorseActor { IsReward: true, Rider: CustomerActor rider } horse)
        {
            CompleteInteraction();
            return;
        }
        _horseActor = horse;
        // Must be set before the area is shown: that can report the player immediately, and Ask
        // turns back while this is null.
        _customerActor = rider;
        StartTickTime();
        Animator!.PlayWavingAnimation(true);
        TimeDisplay.Show();
        InteractableArea.Show(); // it reports whoever stands there already
    }

    public override void InterruptInteraction()
    {
        // An interruption passes no verdict: the reward and the horse's VipState stay as they are,
        // and CompleteInteraction is not called.
        if (_customerActor == null) return;
        StopWaiting();
        InteractableArea.HideImmediately();
        TimeDisplay.HideImmediately();
    }

    public override void Dispose()
    {
        base.Dispose();
        InteractableArea.OnAreaEnter -= OnAreaEnter;
        _messagingClient.Unsubscribe<OpenPopupToVip>(OnOpenPopup);
        _messagingClient.Unsubscribe<CameraFocusToVip>(OnCameraFocus);
    }

    protected override void OnProgressChanged(float progress)
    {
        // With a Time of 20, progress 0.75 gives 5 seconds. Progress 0.99 gives 0.2, but while
        // time is held 1 is reported instead.
        var left = MathF.Max((1 - progress) * Time, IsTimePassing ? 0 : LastSecond); // nobody waits at zero
        if (IsTimePassing) TimeDisplay.SetTime(left);
        else TimeDisplay.Hold();
        _messagingClient.Publish(new TimerStruct(TimerId, left, !IsTimePassing));
    }

    /// <summary>If her window is open just now, that is the last chance.</summary>
    protected override void OnCompleteTimer()
    {
        // Set before asking, since Answer reads it to take a refusal as final, and PreviewVip to
        // let her walk out.
        _vipContainer.VipState = VipState.TimeComplete;
        if (_quiet == null) Ask(LastTimeWindowName);
        else _quiet.Bring(() => Ask(LastTimeWindowName));
        // If no window took the request, this counts as a refusal, so that the place is not left
        // uncompleted. If one has already answered, the guest is null and Answer returns early.
        if (!_isAsking) Answer(isTaken: false);
    }

    private void OnAreaEnter(IInteractionEntity entity)
    {
        if (entity.Interactor.EntityType == InteractionEntityType.Player) Ask(OpenWindowName);
    }

    private void OnOpenPopup(OpenPopupToVip message) => Ask(OpenWindowName);

    private void OnCameraFocus(CameraFocusToVip message)
    {
        if (_customerActor != null) _cameraController?.FocusTarget(_customerActor.Transform, DurationCameraMove, DelayCameraMove);
    }

    private void Ask(string windowName)
    {
        if (_customerActor == null || _isAsking) return;
        var request = new ShowRvOfferContainer { WindowName = windowName, RewardText = RewardText, Callback = Answer };
        _messagingClient.Publish(new ShowRvOfferMessage(RvOfferWindowType.VipClient, request));
        // Stays false when nobody takes the request, so a later event can ask again.
        _isAsking = request.IsAccepted;
    }

    private void Answer(bool isTaken)
    {
        _isAsking = false;
        // A refusal while time is left ends here: the guest goes on waiting and can be asked
        // again. Only a yes, or a no after the time is up, settles the matter.
        if (_customerActor == null || (!isTaken && _vipContainer.VipState != VipState.TimeComplete)) return;
        _horseActor!.VipState = isTaken ? VipRvState.RewardGranted : VipRvState.Skipped;
        if (isTaken)
        {
            Payment?.Promise(_customerActor.RewardMultiply);
            LookAt(_customerActor.Transform);
        }
        else
        {
            _customerActor.RewardMultiply = 0;
            Animator?.PlayAngryAnimation();
        }
        (isTaken ? ParticleSuccess : ParticleCancel)?.Play();
        // Comes after the reward, camera and animation steps, which still need _customerActor.
        // Once it is cleared, a repeated answer changes nothing.
        StopWaiting();
        InteractableArea.Hide();
        TimeDisplay.Hide();
        CompleteInteraction();
    }

    /// <summary>Whoever has welcomed her from afar sees her, too.</summary>
    private void LookAt(SceneObject guest)
    {
        // The camera moves only when it would not show her anyway; on arrival the success burst
        // plays once more.
        if (_cameraController is not { } camera || camera.WillShow(guest.Position)) return;
        camera.FocusTarget(guest, DurationCameraMove, DelayCameraMove, onFocused: () => ParticleSuccess?.Play());
    }

    private void StopWaiting()
    {
        StopTickTime();
        // Animator finds her through _customerActor, so the waving must end before that is
        // cleared.
        Animator?.PlayWavingAnimation(false);
        _horseActor = null;
        _customerActor = null;
        // Left at TimeComplete, it would make the next guest's first refusal final.
        _vipContainer.VipState = VipState.NotVip;
        _messagingClient.Publish(new TimerStruct(TimerId, 0));
    }

    /// <summary>The player asks for her offer, from wherever he is.</summary>
    public readonly record struct OpenPopupToVip;

    public readonly record struct CameraFocusToVip;
}
