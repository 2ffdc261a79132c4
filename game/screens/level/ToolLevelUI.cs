namespace GameCore.UI;

/// <summary>The player's level and tool. Stars fly here and are counted when they land; a new level fills the bar and brings the popup.</summary>
public sealed class ToolLevelUI : Component
{
    private const float Admired = 3, Burst = 2; // seconds: for which a new place is looked at, and in which its stars fly off
    private const float Away = 1; // metres from where it was built
    private const float Rest = 1.5f, Halt = 0.5f; // seconds: for which one stops on one's way, and in which a hand changes its key
    private const float Patience = 30; // also in seconds: whoever has not rested by then gets it at the next halt
    private const float LookEvery = 0.1f; // seconds: a little later it would come to whoever has just set off again

    private ILevelUpUI _levelUpUI = null!;
    private IPlayerLevelService _playerLevelService = null!;
    private IToolService _toolService = null!;
    private IMessagingClient _messagingClient = null!;
    private IAudioService _audioService = null!;
    private ICameraController? _camera;
    private IPlayer? _player;
    private IUIChainService? _screens;
    private Tween _levelUpPopup;
    private bool _isFillingForLevel;
    private double _builtAt = double.MinValue, _filledAt;
    private Vector3 _builtFrom;

    public string LevelTMPFormat { get; init; } = "Lvl {0}";

    /// <summary>From the full bar to the popup, whatever the speed of the game.</summary>
    public float ShowLevelUpDelay { get; init; } = 0.8f;

    /// <summary>The star that flies here.</summary>
    public required Sprite Icon { get; init; }
    public required SliderProgressBar ProgressBar { get; init; }
    public required Text LevelTMP { get; init; }
    public required Image ToolIconIMG { get; init; }
    public required UIParticleAnimator ParticleAnimator { get; init; }
    public AudioData? AudioData { get; init; }

    /// <summary>The stars come from something new, and he still stands where he has paid for it.</summary>
    private bool IsAdmiring => World.Clock.RealTime < _builtAt + Admired && Vector3.Distance(Rider, _builtFrom) < Away;

    private bool IsUnderWay => _player is { IsSteered: true }
        || _player?.Intent is { } intent && (intent.IsGettingOnOrOff || intent.Rested() < (World.Clock.RealTime > _filledAt + Patience ? Halt : Rest));

    /// <summary>He does something in a screen, and would lose sight of it. The card of the last level takes the next one in.</summary>
    private bool IsInScreen => _screens is { IsRunningInBackground: false } && _levelUpUI is not UIRootElementMono { IsAskedFor: true };

    private Vector3 Rider => _player?.CurrentMoveController?.Transform.Position ?? default;

    public void Initialize()
    {
        ShowProgress(_playerLevelService.GetProgress());
        SetLevelText(_playerLevelService.GetLevel());
        ShowTool(0);
        _messagingClient.Subscribe<OnStarUIVisualizeMessage>(OnStar, SubscriptionType.Disposable);
        _messagingClient.Subscribe<PlayerLevelUpdateMessage>(OnProgress, SubscriptionType.Disposable);
        _messagingClient.Subscribe<PlayerLevelUpMessage>(OnLevelUp, SubscriptionType.Disposable);
        _toolService.OnToolChanged += ShowTool;
    }

    public void SetLevelText(int level) => LevelTMP.Value = string.Format(LevelTMPFormat, level);

    public void SetToolIcon(Sprite? icon) => ToolIconIMG.Sprite = icon;

    /// <summary>
    /// Only the popup of the latest level comes. It waits for the end of a great moment and of a look elsewhere, until what has just been built was
    /// seen, until he stands for a moment, and until he has closed the screen in which he is.
    /// </summary>
    public void ShowLevelUpPopupAsync(int level)
    {
        _filledAt = World.Clock.RealTime;
        ShowPopup(level, ShowLevelUpDelay);
    }

    protected override void OnDestroyed()
    {
        _levelUpPopup.Stop();
        _messagingClient.Unsubscribe<OnStarUIVisualizeMessage>(OnStar);
        _messagingClient.Unsubscribe<PlayerLevelUpdateMessage>(OnProgress);
        _messagingClient.Unsubscribe<PlayerLevelUpMessage>(OnLevelUp);
        _toolService.OnToolChanged -= ShowTool;
    }

    [Inject]
    private void Construct(
        ILevelUpUI levelUpUI,
        IPlayerLevelService playerLevelService,
        IToolService toolService,
        IMessagingClient messagingClient,
        IAudioService audioService,
        ICameraController? camera = null,
        IPlayer? player = null,
        IUIChainService? screens = null)
    {
        _levelUpUI = levelUpUI;
        _playerLevelService = playerLevelService;
        _toolService = toolService;
        _messagingClient = messagingClient;
        _audioService = audioService;
        _camera = camera;
        _player = player;
        _screens = screens;
    }

    private void ShowPopup(int level, float delay)
    {
        _levelUpPopup.Stop();
        _levelUpPopup = World.Tweens.Call(delay, () =>
        {
            if (_camera is { IsCloseUp: true } or { IsAway: true } || IsAdmiring || IsUnderWay || IsInScreen)
            {
                ShowPopup(level, LookEvery);
                return;
            }
            _levelUpUI.Setup(level, _toolService.GetIcon());
            _levelUpUI.Show();
            if (_isFillingForLevel) return; // for the next one already, whose card comes when the bar is full
            ProgressBar.Setup(0);
            ShowProgress(_playerLevelService.GetProgress()); // the stars that were more than enough
        }).InRealTime().TiedTo(Object);
    }

    private void ShowTool(int level) => SetToolIcon(_toolService.GetIcon());

    private void OnStar(OnStarUIVisualizeMessage message)
    {
        if (_player != null && World.Clock.RealTime > _builtAt + Burst) NoticeNew();
        ParticleAnimator.Play(message.Position, Icon, () =>
        {
            _playerLevelService.LandStar();
            if (AudioData != null) _audioService.Play(AudioData);
        });
    }

    private void NoticeNew()
    {
        _builtAt = World.Clock.RealTime;
        _builtFrom = Rider;
    }

    private void OnProgress(PlayerLevelUpdateMessage message) => ShowProgress(message.Args.Progress);

    private void OnLevelUp(PlayerLevelUpMessage message)
    {
        var level = message.Args.Level;
        SetLevelText(level);
        ShowTool(level);
        _isFillingForLevel = true;
        ProgressBar.SetProgress(1).OnComplete(() =>
        {
            _isFillingForLevel = false;
            ShowLevelUpPopupAsync(level);
        });
    }

    /// <summary>A star that lands while the bar fills for a new level must not keep the popup from coming: the bar begins anew after it.</summary>
    private void ShowProgress(float progress)
    {
        if (!_isFillingForLevel) ProgressBar.SetProgress(progress);
    }
}
