namespace GameCore.Gameplay.Tasks;

/// <summary>
/// What all targets share. A mission belongs to one scene; in any other its target counts nothing, and leads to the way there.
/// </summary>
public abstract class TaskTargetBase : ITaskTarget
{
    private Provisions _provisions = null!;
    private Doors _doors = null!;
    private string _context = "";
    private (long Frame, SceneObject? Spot) _waypoint = (-1, null);

    public event Action<ITaskTarget, int>? OnProgressChanged;

    public abstract int MaxProgress { get; }

    public abstract int Progress { get; }

    public virtual List<TaskResource>? Resources => null;

    /// <summary>Never for a mission that asks for nothing, which would be over unplayed.</summary>
    public virtual bool IsCompleted => MaxProgress > 0 && Progress >= MaxProgress;

    public virtual bool IsAvailable => GetFocusTarget() != null;

    /// <summary>Its scene has what the mission is about. Asked before anybody plays.</summary>
    public virtual bool IsPossible => true;

    /// <summary>The mission's scene is in play.</summary>
    public virtual bool IsCurrentContext => _context == LevelsService.ActiveScene;

    protected World World { get; private set; } = null!;
    protected ILevelsService LevelsService { get; private set; } = null!;
    protected ITaskService TaskService { get; private set; } = null!;

    public virtual void Initialize(TaskObjective objective)
    {
        _context = objective.Scene;
        _doors = new(World);
    }

    public void StartTracking()
    {
        if (IsCurrentContext) Start();
    }

    public virtual void StopTracking()
    {
        if (IsCurrentContext) Stop();
    }

    public SceneObject? GetFocusTarget() => IsCurrentContext ? GetFocusTransform() : GetFocusDefaultTransform();

    /// <summary>Line, arrow, rider and horse all ask for it, so it is found once in a frame.</summary>
    public SceneObject? GetWaypoint()
    {
        var frame = World.Clock.FrameNumber;
        if (_waypoint.Frame != frame) _waypoint = (frame, FindWay());
        return _waypoint.Spot;
    }

    public void OnFocused()
    {
        if (IsCurrentContext) Focused();
    }

    /// <summary>What the mission is about or, while that would be of no use, what brings it nearer.</summary>
    protected virtual SceneObject? FindGoal() => IsAvailable && !IsCompleted ? GetFocusTarget() : null;

    protected abstract void Start();

    /// <summary>Also comes for a target that never started.</summary>
    protected abstract void Stop();

    protected abstract SceneObject? GetFocusTransform();

    /// <summary>The open door to the mission's scene, or else any open door.</summary>
    protected virtual SceneObject? GetFocusDefaultTransform() => _doors.To(_context);

    /// <summary>Shows what stands there, or lies on it and has to be cleared away first.</summary>
    protected virtual void Focused()
    {
        if (GetFocusTarget() is not { } spot) return;
        spot.FindBelow<HighlightPlayer>()?.PlayFocus();
        spot.FindAbove<Landmark>()?.Show(spot, () => !IsCompleted);
    }

    /// <summary>One at a time. What it does over time ends with the scene in which it looks about, whether anybody stops it or not.</summary>
    protected void Run(ref Routine current, IEnumerator<Wait> steps) => World.Routines.Replace(ref current, steps, World.Scenes.Current?.Root);

    private SceneObject? FindWay() =>
        World.Find<Feast>(static feast => feast.HasRider) == null && FindGoal() is { } goal ? _provisions.FindFirst(goal) : null;

    protected void InvokeOnProgressChanged(ITaskTarget target, int progress) => OnProgressChanged?.Invoke(target, progress);

    [Inject]
    private void Construct(World world, ILevelsService levelsService, ITaskService taskService, Provisions provisions)
    {
        World = world;
        LevelsService = levelsService;
        TaskService = taskService;
        _provisions = provisions;
    }
}
