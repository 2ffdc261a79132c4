namespace GameCore.UI.GlobalMap;

/// <summary>One place on the map.</summary>
public sealed class GlobalMapLocationButtonUI : Component, IFramed
{
    private Tween _hop;

    public required LevelEnum Level { get; init; }
    public bool IsLocked { get; init; }
    public int UnlockLevel { get; init; }
    public required BaseTouchHandlerMono TouchHandler { get; init; }

    /// <summary>Where the Go button comes.</summary>
    public required Rectangle GoButtonAnchor { get; init; }

    public required SceneObject CurrentHereIcon { get; init; }
    public SceneObject? LockedVisual { get; init; }
    public required UIOutlineAnimator OutlineAnimator { get; init; }
    public CurveTweensMediator? CurveTweensMediatorLockFeel { get; init; }

    /// <summary>Here one is.</summary>
    public bool IsStart => CurrentHereIcon.Active;

    public event Action<GlobalMapLocationButtonUI>? OnLocationClicked;

    public string SceneName => Level.ToString();

    public SceneObject TutorialTarget => Object;

    public void Refresh(string activeScene)
    {
        LockedVisual?.Active = IsLocked;
        CurrentHereIcon.Active = SceneName == activeScene;
    }

    public void Select() => OutlineAnimator.Select();

    public void Deselect() => OutlineAnimator.Deselect();

    /// <summary>The answer to whoever wants to go where he is.</summary>
    public void HopHere()
    {
        const float high = 34, seconds = 0.6f;
        if (!_hop.IsRunning) _hop = CurrentHereIcon.JumpLocalTo(CurrentHereIcon.LocalPosition, high, seconds, jumps: 2).InRealTime();
    }

    protected override void OnCreated() => TouchHandler.OnTouched += Click;

    protected override void OnDestroyed() => TouchHandler.OnTouched -= Click;

    private void Click()
    {
        if (!IsLocked) OnLocationClicked?.Invoke(this);
        else CurveTweensMediatorLockFeel?.PlayAll();
    }
}
