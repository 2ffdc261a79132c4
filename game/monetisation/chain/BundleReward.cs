using GameCore.UI.Shop.Popups.BundleRewardFSM;

namespace GameCore.UI.Shop.Popups;

/// <summary>The panel of one gift. What it looks like in each state is written in its template, as lists of actions.</summary>
public sealed class BundleReward : Component, IBundleReward, IDisposable
{
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private IMessagingClient _messagingClient = null!;
    private State? _currentState;
    private Routine _list; // of what the last change of state does, and what it is at
    private Tween _action;
    private IPurchasableItem? _rewardItem;
    private SceneObject? _frameVFX;

    /// <summary>One for each state. Set once, by the template, whose actions need the panel itself.</summary>
    public IReadOnlyList<State> States { get; set; } = [];

    public required RewardButtonUI ClaimButton { get; init; }
    public required SceneObject RewardRect { get; init; }
    public required SceneObject VfxFrameParent { get; init; }
    public required SceneObject Arrow { get; init; }
    public required Image BackgroundIMG { get; init; }
    public required Image HeaderIMG { get; init; }
    public required Image BodyIMG { get; init; }
    public required Image RewardItemIMG { get; init; }
    public required Text HeaderTMP { get; init; }
    public required Text RewardItemDescriptionTMP { get; init; }
    public required UIOutline GlowOutline { get; init; }
    public float ScaleDuration { get; init; } = 0.3f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;
    public AudioData? PurchaseAudioData { get; init; }

    public BundleNode Node { get; private set; } = null!;

    public event Action<IBundleReward>? OnRewardClaimed;

    public void Initialize(BundleNode bundleNode)
    {
        Node = bundleNode;
        ClaimButton.Initialize();
        ClaimButton.SellAgain(); // it may have sold another gift
        Arrow.Active = true;
        RewardRect.Size(bundleNode.PictureSize, bundleNode.PictureSize);
        SetHeaderText(bundleNode.HeaderText);
    }

    public void SetHeaderText(string value) => HeaderTMP.Value = value;

    public void SetClaimButton(string productId) => ClaimButton.Sell(productId);

    /// <param name="purchasableItem">What a claim grants. None for a paid gift, which the store grants.</param>
    public void SetReward(Sprite? rewardIcon, string description, IPurchasableItem? purchasableItem)
    {
        RewardItemIMG.Sprite = rewardIcon;
        _rewardItem = purchasableItem;
        RewardItemDescriptionTMP.SetTagged(description);
    }

    /// <summary>What the last change was still at is over: a gift may be claimed while its lock springs open.</summary>
    public void SetState(BundleRewardState state)
    {
        Halt();
        var target = States.Single(one => one.OriginalState == state);
        var actions = _currentState?.WayTo(target) ?? target.EnterActions;
        _currentState = target;
        _list = World.Routines.Start(Act(actions)); // goes on under whatever covers the popup
    }

    public void SetStyle(bool isActive)
    {
        var style = isActive ? Node.BundleRewardActiveStyleData : Node.BundleRewardInactiveStyleData;
        BackgroundIMG.Color = style.Background;
        HeaderIMG.Color = style.Header;
        BodyIMG.Color = style.Body;
        GlowOutline.OutlineWidth = style.GlowOutlineIntensity;
        GlowOutline.Color = style.GlowOutlineColor;
        GlowOutline.Object.Size(style.GlowOutlineSize.X, style.GlowOutlineSize.Y);
        ChangeVFX(Node.HasVFX ? Node.BundleRewardVFXData : null);
    }

    public void ChangeVFX(BundleRewardVFXData? vfx)
    {
        if (_frameVFX.IsAlive()) _poolService.Despawn(_frameVFX);
        _frameVFX = vfx == null ? null : _poolService.Spawn(vfx.FrameVFXPrefab, VfxFrameParent);
    }

    public void SetRewardScale(float scale, float duration, Easing scaleEase)
    {
        RewardRect.StopTweens();
        RewardRect.ScaleTo(scale, duration).With(scaleEase);
    }

    public void SetRewardScaleImmediately(float scale)
    {
        RewardRect.StopTweens();
        RewardRect.LocalScale = new(scale);
    }

    public void DisableArrow() => Arrow.Active = false;

    public void Show()
    {
        Object.StopTweens();
        Object.Active = true;
        Object.ScaleTo(1, ScaleDuration).From(Vector3.Zero).With(ScaleEase);
    }

    public void HideImmediately()
    {
        Object.StopTweens();
        Object.Active = false;
    }

    /// <summary>Before it goes back to its pool: nothing of this gift may go on, or it would free the button of the next.</summary>
    public void Dispose()
    {
        Halt();
        _currentState = null;
    }

    protected override void OnCreated()
    {
        ClaimButton.OnRewardClicked += Claim;
        ClaimButton.OnCanceled += SayWhy;
    }

    protected override void OnDestroyed() => Dispose();

    [Inject]
    private void Construct(IPoolService poolService, IAudioService audioService, IMessagingClient messagingClient)
    {
        _poolService = poolService;
        _audioService = audioService;
        _messagingClient = messagingClient;
    }

    private void Halt()
    {
        _list.Stop();
        _action.Stop();
    }

    private IEnumerator<Wait> Act(IEnumerable<IStateAction> actions)
    {
        foreach (var action in actions)
        {
            var tween = action.Start();
            if (!tween.IsRunning) continue;
            _action = tween;
            yield return tween.UntilEnd();
        }
    }

    private void SayWhy()
    {
        if (_currentState?.OriginalState != BundleRewardState.Locked) return;
        _messagingClient.Publish(ShowPopUpTextRequest.Over(ClaimButton, "First take the gift above"));
    }

    private void Claim(ButtonType type)
    {
        _rewardItem?.Purchase();
        if (PurchaseAudioData != null) _audioService.Play(PurchaseAudioData);
        OnRewardClaimed?.Invoke(this);
    }
}
