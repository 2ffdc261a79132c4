namespace GameCore.UI;

/// <summary>A new level: the tool, what it can break now, and gems, which are the player's from the first press on.</summary>
public sealed class LevelUpUI : UIRootElementMono, ILevelUpUI
{
    private IAudioService _audioService = null!;
    private ResourcesUnderWay _underWay = null!;
    private IPlayer _player = null!;
    private IPlayerLevelService _levelService = null!;
    private Tween _showAnimation;
    private bool _isClaimed;
    private int _level, _gems;

    public LevelUpUIAnimationPreset AnimationPreset { get; init; } = new();
    public required BreakableItemRegistry ItemsRegistry { get; init; }
    public AudioData? AudioData { get; init; }
    public required Group Panel { get; init; }
    public required Text LevelNumberText { get; init; }
    public required Text PraiseText { get; init; }

    /// <summary>What the player is told at each level.</summary>
    public required IReadOnlyDictionary<int, string> Praises { get; init; }

    public required Tool3DPreview Tool3DPreview { get; init; }
    public required PreviewItemsViewUI ItemsView { get; init; }
    public required RewardItemsViewUI RewardsView { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }
    public required SimpleButtonUI ClaimButton { get; init; }
    /// <summary>For each level.</summary>
    public int RewardGem { get; init; } = 10;
    public required CurrencyData CurrencyData { get; init; }

    public override IProgressOperation Initialize()
    {
        CloseButton.OnClicked += Claim;
        ClaimButton.OnClicked += Claim;
        return base.Initialize();
    }

    public void Setup(int level, Sprite? icon)
    {
        _showAnimation.Stop();
        _isClaimed = false;
        _level = level;
        _gems = RewardGem * Math.Max(_levelService.GetRewardsDue(level), 1); // also for levels whose card this one replaces
        ClaimButton.RemoveInteractableBlock(this);
        LevelNumberText.Value = level.ToString();
        PraiseText.Value = Praises.GetValueOrDefault(level, "");
        ItemsView.Setup(ItemsRegistry[level]);
        RewardsView.Setup(level, icon, _gems);
        if (!IsDisplaying) return;
        Announce(); // the card of the level before is still open, so no show will follow
        Unfold();
    }

    protected override void PlayShowAnimation()
    {
        Announce();
        base.PlayShowAnimation();
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        Unfold();
    }

    protected override void PlayHideAnimation()
    {
        _showAnimation.Stop();
        base.PlayHideAnimation();
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        if (IsAskedFor) return; // another screen covers it for a while
        Tool3DPreview.Clear();
        ItemsView.Dispose();
        RewardsView.Dispose();
    }

    [Inject]
    private void Construct(IAudioService audioService, ResourcesUnderWay underWay, IPlayer player, IPlayerLevelService levelService)
    {
        _audioService = audioService;
        _underWay = underWay;
        _player = player;
        _levelService = levelService;
    }

    private void Announce()
    {
        if (AudioData != null) _audioService.Play(AudioData);
        CloseButton.Object.LocalScale = Vector3.Zero;
        CloseButton.AddInteractableBlock(this);
        HearKeys(false);
        Panel.Opacity = 0;
        Panel.Object.Rectangle.Position = AnimationPreset.PanelMove.Offset;
    }

    /// <summary>A key that was meant for the game would close it unread. Whoever points at the button has seen it.</summary>
    private void HearKeys(bool isHearing)
    {
        foreach (var key in ClaimButton.Object.All<Shortcut>()) key.Enabled = isHearing;
    }

    /// <summary>One part after the other, and last the button that closes it.</summary>
    private void Unfold()
    {
        _showAnimation.Stop();
        var fade = AnimationPreset.PanelFade;
        var move = AnimationPreset.PanelMove;
        _showAnimation = World.Tweens.Sequence()
            .Append(Panel.FadeTo(1, fade.Duration).With(fade.Ease))
            .Join(Panel.Object.Rectangle.PositionTo(Vector2.Zero, move.Duration).With(move.Ease))
            .Call(Tool3DPreview.Play)
            .Append(ItemsView.Show())
            .Append(RewardsView.Show())
            .Call(() => HearKeys(true))
            .Append(CloseButton.Object.ScaleTo(1, AnimationPreset.CloseButtonDuration).With(AnimationPreset.CloseButtonEase))
            .Call(() => CloseButton.RemoveInteractableBlock(this))
            .Tween.InRealTime();
    }

    private void Claim()
    {
        if (_isClaimed) return;
        _isClaimed = true;
        CloseButton.AddInteractableBlock(this);
        ClaimButton.AddInteractableBlock(this);
        _underWay.AddFlying(new(CurrencyData.CurrencyType, _gems), _player.CameraTarget);
        _levelService.MarkRewarded(_level);
        Hide();
    }
}
