namespace GameCore.UI;

/// <summary>
/// Calls the horse, or lets the rider get off. It changes with his first movement, so that who thinks better of it on the way is heard. Who has not just
/// called her is heard from when he sits: until then he only wants to be taken up.
/// </summary>
public sealed class HorseInteractButtonUI : ActionButtonUI
{
    private const float Notice = 0.5f; // seconds until a player sees that it has changed, or lets go of a key on which he drums
    private const float Just = 1.2f; // seconds: a horse that was called longer ago than that takes him up when he may be about to call her again

    private readonly Action<ChangeDefaultHorseMessage> _onDefaultChanged;
    private IStableService _stableService = null!;
    private IMessagingClient _messagingClient = null!;
    private double _nextWarning, _isNoticedAt, _calledAt;
    private ButtonState _buttonState;

    public HorseInteractButtonUI() => _onDefaultChanged = message =>
    {
        if (message.UniqueID == null || _buttonState == ButtonState.None) Setup();
    };

    public enum ButtonState : byte { None, Mounted, Dismounted }

    public required Image ButtonIMG { get; init; }

    /// <summary>What it was to do is no longer what it does once the rider has got on or off.</summary>
    public Shortcut? Shortcut { get; init; }

    /// <summary>Elsewhere there is no such button.</summary>
    public string[] SceneName { get; init; } = [];

    public IReadOnlyDictionary<ButtonState, Sprite> ButtonStatesVisual { get; init; } = new Dictionary<ButtonState, Sprite>();
    public ButtonStateView StateView { get; init; } = new();
    public SceneObject? PopupWarningMessagePosition { get; init; }

    /// <summary>A warning comes again after so many seconds at the soonest.</summary>
    public float PopupMessageSeconds { get; init; } = 2;

    public override void Initialize()
    {
        Setup();
        _nextWarning = 0;
        _isNoticedAt = 0;
        _calledAt = double.NegativeInfinity;
        _messagingClient.Subscribe(_onDefaultChanged, SubscriptionType.Disposable);
        _messagingClient.Subscribe<HorseMountMessage>(OnMount, SubscriptionType.Disposable);
        _messagingClient.Subscribe<HorseMountedMessage>(OnMounted, SubscriptionType.Disposable);
        _messagingClient.Subscribe<HorseDismountMessage>(OnDismount, SubscriptionType.Disposable);
        _messagingClient.Subscribe<HorseDismountedMessage>(OnDismounted, SubscriptionType.Disposable);
    }

    protected override bool Act()
    {
        if (World.Clock.RealTime < _isNoticedAt) // he still means what it did before
        {
            _isNoticedAt = Math.Max(_isNoticedAt, World.Clock.RealTime + Notice);
            return false;
        }
        if (_buttonState != ButtonState.Dismounted)
        {
            _messagingClient.Publish(new HorseDismountRequestMessage());
            return true;
        }
        if (!_stableService.HasDefaultHorse() && _stableService.FindMount() is { } free) _stableService.ChangeDefaultHorse(free.UniqueID);
        if (_stableService.HasDefaultHorse())
        {
            _calledAt = World.Clock.RealTime;
            _messagingClient.Publish(new HorseCallRequestMessage());
            return true;
        }
        if (World.Clock.RealTime < _nextWarning) return false;
        _nextWarning = World.Clock.RealTime + PopupMessageSeconds;
        var place = (PopupWarningMessagePosition ?? Object).Rectangle.OnWindow.Middle.AsVector3();
        _messagingClient.Publish(new ShowPopUpRequest(MessageType.NoEquipped, place));
        return true;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _messagingClient.Unsubscribe(_onDefaultChanged);
        _messagingClient.Unsubscribe<HorseMountMessage>(OnMount);
        _messagingClient.Unsubscribe<HorseMountedMessage>(OnMounted);
        _messagingClient.Unsubscribe<HorseDismountMessage>(OnDismount);
        _messagingClient.Unsubscribe<HorseDismountedMessage>(OnDismounted);
    }

    [Inject]
    private void Construct(IStableService stableService, IMessagingClient messagingClient)
    {
        _stableService = stableService;
        _messagingClient = messagingClient;
    }

    private void Setup()
    {
        var hasHorses = _stableService.GetHorsesCount() > 0;
        Object.Active = SceneName.Contains(World.Scenes.Current?.Name);
        StateView.Set(hasHorses);
        var isMounted = World.Find<MountHub>() is { IsMounted: true }; // he may have come in the saddle
        SetState(!hasHorses ? ButtonState.None : isMounted ? ButtonState.Mounted : ButtonState.Dismounted);
    }

    private void SetState(ButtonState state)
    {
        if (state != _buttonState) Shortcut?.Forget();
        Shortcut?.IsHarmless = state != ButtonState.Mounted; // nobody likes to be put on his feet unasked
        _buttonState = state;
        if (state != ButtonState.None) StateView.HideInactiveOnly();
        if (ButtonStatesVisual.TryGetValue(state, out var sprite)) ButtonIMG.Sprite = sprite;
    }

    private void OnMount(HorseMountMessage message) =>
        ChangeTo(ButtonState.Mounted, World.Clock.RealTime < _calledAt + Just ? Notice : float.PositiveInfinity);

    private void OnMounted(HorseMountedMessage message) => Hear(after: 0);

    private void OnDismount(HorseDismountMessage message) => ChangeTo(ButtonState.Dismounted, Notice);

    /// <summary>He may also have lost the horse under him.</summary>
    private void OnDismounted(HorseDismountedMessage message)
    {
        SetState(ButtonState.Dismounted);
        Hear(after: Notice);
    }

    private void Hear(float after) => _isNoticedAt = Math.Min(_isNoticedAt, World.Clock.RealTime + after);

    private void ChangeTo(ButtonState state, float notice)
    {
        _isNoticedAt = World.Clock.RealTime + notice;
        SetState(state);
    }
}
