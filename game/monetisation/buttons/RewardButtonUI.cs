namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// The one button of all offers, rewards and skips. Its kind says what a press costs; only a press that is paid for counts,
/// and whoever owns the button then grants the reward.
/// </summary>
public class RewardButtonUI : BaseButtonUI, IWorldUI
{
    private IRewardButtonClickLogic? _clickLogic;
    private RewardButtonClickLogicFactory _clickLogicFactory = null!;
    private Vector3? _scale;
    private double _nextClickTime;

    public ButtonType Type { get; init; }

    /// <summary>Under which it is known outside the game.</summary>
    public string PlacementName { get; set; } = "";

    /// <summary>Seconds of real time before the next press counts.</summary>
    public float ClickCooldown { get; init; } = 0.5f;

    /// <summary>Of the kind that belongs to the button's own; without any it has the usual values.</summary>
    public IRewardButtonClickLogicData? ClickLogicData { get; init; }

    public float ShowScaleDuration { get; init; } = 0.25f;
    public Easing ShowScaleEase { get; init; } = Ease.Linear;
    public float HideScaleDuration { get; init; } = 0.25f;
    public Easing HideScaleEase { get; init; } = Ease.InBack;

    /// <summary>Started together with the button.</summary>
    public IReadOnlyList<IInitializable> Initializables { get; init; } = [];

    public IRewardButtonClickLogic? ClickLogic => _clickLogic ??= _clickLogicFactory.Create(Type, this, ClickLogicData);

    /// <summary>A press waits for a video or the store. Whoever destroys the button now loses the answer.</summary>
    public bool IsPaying { get; private set; }

    /// <summary>A press would be heard, and counts.</summary>
    public bool Answers => Interactable && Pointer.Responds(Object.Rectangle);

    public override event Action? OnClicked, OnCanceled;

    /// <summary>A paid press, with the kind of the button.</summary>
    public event Action<ButtonType>? OnRewardClicked;

    /// <summary>Around each press that is answered, whatever the answer is.</summary>
    public event Action? OnPaymentStarted, OnPaymentEnded;

    [Inject]
    private void Construct(RewardButtonClickLogicFactory clickLogicFactory) => _clickLogicFactory = clickLogicFactory;

    public override void Initialize()
    {
        _nextClickTime = 0;
        ClickLogic?.Initialize();
        foreach (var one in Initializables) one.Initialize();
    }

    /// <summary>Grows to the scale that it was made with.</summary>
    public void Show(Action? onComplete = null)
    {
        _scale ??= Object.LocalScale;
        ClickLogic?.OnShow();
        Object.StopTweens();
        Object.LocalScale = Vector3.Zero;
        Object.Active = true;
        Object.ScaleTo(_scale.Value, ShowScaleDuration).With(ShowScaleEase).InRealTime().OnComplete(() =>
        {
            ClickLogic?.OnShowComplete();
            onComplete?.Invoke();
        });
    }

    public void Hide(Action? onComplete = null)
    {
        _scale ??= Object.LocalScale;
        Object.StopTweens();
        Object.ScaleTo(0, HideScaleDuration).With(HideScaleEase).InRealTime().OnComplete(() =>
        {
            Object.Active = false;
            onComplete?.Invoke();
        });
    }

    protected override void OnCreated()
    {
        _scale ??= Object.LocalScale;
        base.OnCreated();
    }

    /// <summary>Much may have happened while it was not seen.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        _clickLogic?.OnShow();
    }

    protected override void OnDestroyed()
    {
        _clickLogic?.Destruct();
        base.OnDestroyed();
    }

    protected override void TouchHandler_OnTouched()
    {
        if (IsPaying || World.Clock.RealTime < _nextClickTime || ClickLogic is not { } logic) return;
        _nextClickTime = World.Clock.RealTime + ClickCooldown;
        IsPaying = true;
        OnPaymentStarted?.Invoke();
        logic.HandleClick(EndPayment);
    }

    protected override void TouchHandler_OnCanceled()
    {
        OnCanceled?.Invoke();
        ClickLogic?.HandleCancel();
    }

    private void EndPayment(bool isPaid)
    {
        IsPaying = false;
        if (!this.IsAlive()) return;
        if (isPaid)
        {
            OnClicked?.Invoke();
            OnRewardClicked?.Invoke(Type);
        }
        OnPaymentEnded?.Invoke();
    }
}
