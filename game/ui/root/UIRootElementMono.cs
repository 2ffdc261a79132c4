/*
 * Carries one screen from being asked for to being shown and back, while the chain service decides
 * when it may appear. Initialize has to come first, since it makes the chain segment and the
 * animation players. Show and ShowImmediately put a callback on the segment and add it to the
 * chain, which runs the callback once the screen may appear; Hide and HideImmediately take the
 * segment out and start the way out themselves. These paths share one pending response and one
 * running animation: a new request cancels the response, and a new movement first ends the
 * animation.
 */
namespace GameCore.UISystem;

/// <summary>
/// The base of every screen. It never shows itself: it hands its segment to the chain, which enables it when nothing more
/// important covers it, and only then does it play its animation.
/// </summary>
public class UIRootElementMono : Component, IUIRootElement
{
    /// <summary>
    /// Starts from FromFade, which is 0 here, so a screen called back halfway through its way out
    /// drops to 0 and fades in anew.
    /// </summary>
    private static readonly FadeAnimationAssetInstaller FadeIn = new() { TargetFade = 1, NeedSetStartValue = true, Duration = 0.2f };
    /// <summary>
    /// Has no start value: a way out that cuts in at opacity 0.4 goes from 0.4 to 0, still in 0.16
    /// seconds.
    /// </summary>
    private static readonly FadeAnimationAssetInstaller FadeOut = new() { TargetFade = 0, Duration = 0.16f };

    private UIRoot _uiRoot = null!;
    private IUIChainService _uiChain = null!;
    private IAnimationPlayer? _showAnimationPlayer, _hideAnimationPlayer;
    private ChainSegment _chainSegment = null!;
    private ProgressOperation? _waitChainResponse;
    private IProgressOperationWithUndo? _animation;
    private Group? _group;
    private bool _isRemoved;

    public RootElementSettings Settings { get; init; } = new();
    public AssetAnimationInstaller? ShowAnimationInstaller { get; init; } = FadeIn;
    public AssetAnimationInstaller? HideAnimationInstaller { get; init; } = FadeOut;

    public event Action<UIRootElementMono>? OnShow, OnHide;

    /// <summary>From the start of its way in to the start of its way out.</summary>
    public bool IsDisplaying => !IsHiding && GetContentHolder() is { IsActive: true } holder && holder.IsAlive();

    public string SortingGroupName => Settings.GroupName;
    public int SiblingIndex => Settings.SiblingIndex;
    public RootElementLifeCycleType LiveCycle => Settings.LiveCycle;
    public bool IsShownAtStart => Settings.IsShownAtStart;

    protected UIRoot UIRoot => _uiRoot;

    /// <summary>It is to be seen, even if another one covers it right now.</summary>
    public bool IsAskedFor { get; private set; }

    /// <summary>On its way out a screen has been answered, so it takes no more presses.</summary>
    private bool IsHiding
    {
        get;
        set
        {
            field = value;
            // The first set looks for the group and adds one if there is none. By default the fade
            // works on the same object, and so on the same group.
            _group ??= Object.Find<Group>() ?? Object.Add(new Group());
            _group.Responds = !value;
        }
    }

    /// <summary>Screens set up their own parts first. Afterwards the element is hidden.</summary>
    public virtual IProgressOperation Initialize()
    {
        _chainSegment = new ChainSegment(this, Settings.ChainSettings);
        var operation = CreateBaseInitializeProgressOperation();
        // A missing installer is logged but does not stop the setup: its player stays null, and
        // that movement completes at once.
        if (ShowAnimationInstaller == null || HideAnimationInstaller == null) World.Log.Error($"{Object.Name} has no animation installer");
        _showAnimationPlayer = ShowAnimationInstaller?.GetAnimationPlayer();
        _hideAnimationPlayer = HideAnimationInstaller?.GetAnimationPlayer();
        _showAnimationPlayer?.Initialize(GetAnimatedObject());
        _hideAnimationPlayer?.Initialize(GetAnimatedObject());
        // Comes last because it uses the hide player and its group. With the base methods it ends
        // in OnEndHide, so OnHide is raised here already.
        HideInstantly();
        return operation;
    }

    public void SetLayer(UIRootLayer layer)
    {
        Object.SetParent(layer.ElementsParent);
        if (Object.Find<Canvas>() is { } canvas) canvas.Order = layer.SortingOrder;
    }

    public void SetSiblingIndex(int index) => Object.SiblingIndex = index;

    /// <summary>For good. Its object lives until the frame is over, but it can no longer be shown.</summary>
    public void RemoveUIFromRoot()
    {
        // Leaves the chain first, so that the chain does not keep the segment of a destroyed
        // object.
        LeaveChain();
        _isRemoved = true;
        Object.Destroy();
    }

    public IProgressOperation Show()
    {
        var response = AwaitChain();
        if (_isRemoved)
        {
            CancelResponse();
            return response;
        }
        AskFor(ShowAnimation);
        // If the chain enabled the segment within AskFor, the way in has begun by now and the
        // response succeeds at its start. Otherwise it stays pending until CompleteResponse.
        if (IsDisplaying) Complete(response);
        return response;
    }

    public void ShowImmediately()
    {
        CancelResponse();
        if (!_isRemoved) AskFor(ShowInstantly);
    }

    public IProgressOperation Hide()
    {
        var response = AwaitChain();
        LeaveChain();
        // Runs even if the screen was not in the chain, so the response gets its end and OnHide is
        // raised in that case too.
        HideAnimation();
        return response;
    }

    public void HideImmediately()
    {
        CancelResponse();
        LeaveChain();
        HideInstantly();
    }

    protected void ChangeChainSettings(ChainSegmentSettings settings) => _chainSegment.ChangeChainSegmentSettings(settings);

    /// <summary>
    /// An override has to switch the content holder on and end in CompleteShowAnimation, or
    /// IsDisplaying stays false and OnShow is not raised.
    /// </summary>
    protected virtual void PlayShowAnimation()
    {
        GetContentHolder().Active = true;
        if (_showAnimationPlayer == null) CompleteShowAnimation();
        else Follow(_showAnimationPlayer, OnShowAnimationComplete);
    }

    protected virtual void PlayHideAnimation()
    {
        if (_hideAnimationPlayer == null) CompleteHideAnimation();
        else Follow(_hideAnimationPlayer, OnHideAnimationComplete);
    }

    protected virtual void PlayShowImmediately()
    {
        GetContentHolder().Active = true;
        CompleteShowAnimation();
    }

    protected virtual void PlayHideImmediately() => CompleteHideAnimation();

    protected virtual void OnEndShow() => OnShow?.Invoke(this);

    protected virtual void OnEndHide()
    {
        GetContentHolder().Active = false;
        IsHiding = false;
        // Raised last, so that a listener that shows the screen again is not undone by the two
        // steps above.
        OnHide?.Invoke(this);
    }

    protected virtual ProgressOperation CreateBaseInitializeProgressOperation() => new();

    protected virtual SceneObject GetAnimatedObject() => Object;

    protected virtual SceneObject GetContentHolder() => Object;

    /// <summary>For screens with an animation of their own: it is there.</summary>
    protected void CompleteShowAnimation()
    {
        CompleteResponse();
        OnEndShow();
    }

    /// <summary>For screens with an animation of their own: it is gone.</summary>
    protected void CompleteHideAnimation()
    {
        CompleteResponse();
        OnEndHide();
    }

    /// <summary>Asks no longer to be seen, without any animation.</summary>
    protected void LeaveChain()
    {
        if (IsAskedFor) _uiChain.RemoveSegment(_chainSegment);
        IsAskedFor = false;
    }

    [Inject]
    private void Construct(UIRoot uiRoot, IUIChainService uiChain)
    {
        _uiRoot = uiRoot;
        _uiChain = uiChain;
    }

    private void AskFor(Action show)
    {
        IsAskedFor = true;
        // Both callbacks are in place before the segment is handed over, for a chain that enables
        // it at once. Being covered runs only HideAnimation and leaves IsAskedFor true.
        _chainSegment.SetOnEnable(show).SetOnDisable(HideAnimation);
        _uiChain.AddSegment(_chainSegment);
    }

    private void ShowAnimation()
    {
        IsHiding = false;
        DropAnimation();
        PlayShowAnimation();
    }

    private void HideAnimation()
    {
        IsHiding = true;
        DropAnimation();
        PlayHideAnimation();
    }

    /// <summary>
    /// The undo has to come first: cutting off a way out still runs OnEndHide, which switches the
    /// content off, and PlayShowImmediately then switches it on again.
    /// </summary>
    private void ShowInstantly()
    {
        _animation?.UndoOperation(); // what it interrupts still tells its end
        IsHiding = false;
        _showAnimationPlayer?.FinalAnimationState();
        PlayShowImmediately();
    }

    private void HideInstantly()
    {
        _animation?.UndoOperation();
        _hideAnimationPlayer?.FinalAnimationState();
        PlayHideImmediately();
    }

    private void Follow(IAnimationPlayer player, Action<IProgressOperation> onComplete)
    {
        _animation = player.PlayAnimation();
        _animation.OnComplete += onComplete;
    }

    /// <summary>
    /// Takes both handlers off before the undo, because an undone FadeAnimation completes as failed
    /// and would otherwise run OnEndShow or OnEndHide in the middle of the new movement.
    /// </summary>
    private void DropAnimation()
    {
        if (_animation == null) return;
        _animation.OnComplete -= OnShowAnimationComplete;
        _animation.OnComplete -= OnHideAnimationComplete;
        _animation.UndoOperation();
    }

    private void OnShowAnimationComplete(IProgressOperation operation)
    {
        operation.OnComplete -= OnShowAnimationComplete;
        CompleteShowAnimation();
    }

    private void OnHideAnimationComplete(IProgressOperation operation)
    {
        operation.OnComplete -= OnHideAnimationComplete;
        CompleteHideAnimation();
    }

    private ProgressOperation AwaitChain()
    {
        CancelResponse();
        _waitChainResponse = new();
        _waitChainResponse.SetOperationDescription("Waiting UI Chain Response");
        return _waitChainResponse;
    }

    private void CancelResponse()
    {
        if (_waitChainResponse is not { } old) return;
        _waitChainResponse = null;
        if (old.IsDone) return;
        old.SetStatus(ProgressStatus.Failed);
        old.CancelOperation();
    }

    private void CompleteResponse()
    {
        if (_waitChainResponse is not { } response) return;
        // Cleared before the listeners run, so that a Show or Hide called by one of them keeps the
        // new response it puts here.
        _waitChainResponse = null;
        if (!response.IsDone) Complete(response);
    }

    private static void Complete(ProgressOperation response)
    {
        response.SetStatus(ProgressStatus.Success);
        response.CompleteOperation();
    }
}
