namespace KestrumTemplates.RvPlacements;

/// <summary>
/// The window of an offer. It takes one request at a time and answers it once: the first outcome wins, and a payment that is
/// under way comes before everything. It grants nothing itself, and its manner says how it behaves.
/// </summary>
public sealed partial class RvOfferWindow : UIRootElementMono
{
    private readonly Dictionary<PopupZoneSlot, IPopupZone> _zoneRegistry = [];
    private IMessagingClient _messagingClient = null!;
    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;
    private IHapticService _hapticService = null!;
    private IPopupOutcomeService _outcomeService = null!;
    private IPopupLifecycleService _lifecycleService = null!;
    private AnalyticsEvents _analyticsEvents = null!;
    private RvOfferPopupConfig? _popupConfig;
    private IOfferManner _manner = null!;
    private SaveData _saveData = new();
    private ShowRvOfferContainer? _request;
    private bool _isAnswered = true;
    private Action? _conclusion; // the outcome is settled, and this follows when its animation is over
    private Tween _opening, _openSound, _fade;

    /// <summary>Also the key of its record.</summary>
    public string PlacementName { get; set; } = nameof(RvOfferWindow);

    /// <summary>All that is seen, and is faded away.</summary>
    public required Group Content { get; init; }

    public required BaseButtonUI CloseButton { get; init; }
    public required RvOfferButtonsController ButtonsController { get; init; }

    /// <summary>Plays the way in.</summary>
    public required Panel Panel { get; init; }

    /// <summary>For a window without a config.</summary>
    public IOfferManner? Handler { get; init; }

    public PreviewStage? Stage { get; init; }

    /// <summary>An object with a <see cref="KestrumTemplates.RvPlacements.PreviewItem"/>.</summary>
    public Template? PreviewItem { get; set; }

    /// <summary>Show what the request says.</summary>
    public Text? MoneyText { get; init; }

    public Text? NameText { get; init; }
    public SceneObject? DownArea { get; init; }
    public SceneObject? ContentSpawnArea { get; init; }
    public MoveNarrativeTweenLoop? MoveTween { get; init; }
    public PopupHideAnimationConfig HideAnimation { get; set; } = new();
    public PopupAudioConfig Audio { get; set; } = new();
    public IPopupCloseAnimation? CloseAnimation { get; init; }

    /// <summary>Only for goods that the store has granted already: the answer waits for it.</summary>
    public ISuccessAnimator? SuccessAnimator { get; init; }

    public PopupLifecycleTimerDisplay? LifecycleTimerDisplay { get; init; }
    public IReadOnlyList<IInitializable> InitializableObjects { get; init; } = [];

    public IEnumerable<IPopupZone> RegisteredZones
    {
        init
        {
            foreach (var zone in value) RegisterZone(zone);
        }
    }

    /// <summary>Neither waiting for its turn, nor covered, nor on its way out.</summary>
    public bool IsShowing { get; private set; }

    public bool IsBusy => IsShowing || _fade.IsRunning;

    /// <summary>The player has yet to take it or leave it.</summary>
    public bool IsOpen => !_isAnswered && _conclusion == null && !ButtonsController.IsPaying;

    private RvOfferWindowType WindowType => _popupConfig?.WindowType ?? RvOfferWindowType.Unknown;

    [Inject]
    private void Construct(
        IMessagingClient messagingClient,
        ISaveService saveService,
        IAudioService audioService,
        IHapticService hapticService,
        IPopupOutcomeService outcomeService,
        IPopupLifecycleService lifecycleService,
        AnalyticsEvents analyticsEvents)
    {
        _messagingClient = messagingClient;
        _saveService = saveService;
        _audioService = audioService;
        _hapticService = hapticService;
        _outcomeService = outcomeService;
        _lifecycleService = lifecycleService;
        _analyticsEvents = analyticsEvents;
    }

    /// <summary>What the config leaves out stays as the template has it.</summary>
    public void ApplyConfig(RvOfferPopupConfig config)
    {
        _popupConfig = config;
        PlacementName = config.PlacementName;
        PreviewItem = config.PreviewItem ?? PreviewItem;
        Audio = config.AudioConfig ?? Audio;
        HideAnimation = config.HideAnimationConfig ?? HideAnimation;
        ButtonsController.Templates = config.ButtonsConfig ?? ButtonsController.Templates;
        config.HandlerStrategy.Initialize(Object.Container);
        if (LifecycleTimerDisplay is { } timer)
        {
            timer.WindowType = config.WindowType;
            timer.Object.Active = config.UseTimer;
        }
    }

    public override IProgressOperation Initialize()
    {
        _saveData = _saveService.Load<SaveData>(PlacementName);
        _manner = _popupConfig is { } config ? new Configured(config)
            : Handler ?? throw new InvalidOperationException($"{Object.Path} has neither config nor handler.");
        _manner.Bind(this, _saveData);
        CloseButton.OnClicked += OnCloseButtonPressed;
        ButtonsController.RewardClicked += OnRewardClicked;
        Panel.OnComplete += CompleteShowAnimation;
        foreach (var part in InitializableObjects) part.Initialize();
        return base.Initialize();
    }

    public void RegisterZone(IPopupZone zone) => _zoneRegistry[zone.Slot] = zone;

    public T? GetZone<T>(PopupZoneSlot slot) where T : class => _zoneRegistry.GetValueOrDefault(slot) as T;

    /// <summary>Takes a request if it can, and then asks to be shown. One that still waited for its answer is told no.</summary>
    public void SetupContainer(ShowRvOfferContainer container)
    {
        if (ButtonsController.IsPaying || !_manner.Accepts(container)) return;
        Conclude();
        _fade.Finish();
        var replaced = _isAnswered || Equals(_request!.Callback, container.Callback) ? null : _request.Callback;
        _request = container;
        _isAnswered = false;
        container.PlacementName = PlacementName;
        container.IsAccepted = true;
        _manner.Take(container);
        if (MoneyText != null)
        {
            MoneyText.Value = container.RewardText;
            MoneyText.Object.Active = container.RewardText != "";
        }
        if (NameText != null && container.WindowName != "") NameText.Value = container.WindowName;
        _lifecycleService.Activate(WindowType);
        Show();
        replaced?.Invoke(false);
    }

    /// <summary>Steps aside without an answer.</summary>
    public void Suspend() => Leave();

    public void Restore()
    {
        if (!_isAnswered && _request != null) SetupContainer(_request);
    }

    /// <summary>From now on the paid buttons are shown.</summary>
    public void UseUpFreeOffer()
    {
        _saveData.GetFreeOffer = false;
        _saveService.Save(PlacementName, _saveData);
    }

    protected override void PlayShowAnimation()
    {
        if (IsShowing)
            World.Log.Error($"[RvOfferWindow] Queue contamination detected: PlayShowAnimation called on '{PlacementName}' but IsShowing=true. "
                + "Ghost segment in UIChain suspected.");
        _fade.Stop();
        LifecycleTimerDisplay?.Enabled = true;
        Object.Active = true;
        Content.Opacity = 1;
        Content.Responds = true;
        IsShowing = true;
        _manner.ShowButtons(_request ?? throw new InvalidOperationException($"{PlacementName} is shown by a request only."));
        if (Audio.OpenAudio is { } sound) _openSound = World.Tweens.Call(Audio.OpenAudioDelay, () => _audioService.Play(sound)).TiedTo(Object);
        if (PreviewItem != null) Stage?.Show(PreviewItem);
        _opening = Panel.Show().TiedTo(Object);
        MoveTween?.Show();
    }

    protected override void PlayHideAnimation()
    {
        if (!IsShowing) World.Log.Warning($"[RvOfferWindow] PlayHideAnimation called on '{PlacementName}' but IsShowing=false. Possible double-hide.");
        IsShowing = false;
        Content.Responds = false;
        _opening.Stop();
        _openSound.Stop();
        if (_conclusion != null) World.Frame.Post(Conclude); // it is being covered, and what it waits for may never end
        var (alpha, duration, delay) = HideAnimation;
        _fade = Content.FadeTo(alpha, duration).After(delay).InRealTime().OnComplete(CompleteHideAnimation);
    }

    protected override SceneObject GetAnimatedObject() => Content.Object;

    protected override void OnDestroyed() => LeaveChain();

    [StoredAs("KestrumTemplates.RvPlacements.RvOfferWindow+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool GetFreeOffer = true;
    }
}
