/*
 * Regrows a scene's restorable groups together, steered by a saved status and a saved timer.
 * Initialize must come before Run: it collects the groups, picks up what an earlier session left
 * and then checks whether the time has to begin. From there a health change leads through
 * StartIfNeeded and IsCleared to a new run, and the timer's completion leads to Restore, which
 * sets the status back to ForestFull so that the next round can start.
 */
namespace GameModules.BreakableSystem;

/// <summary>
/// Starts the breakable groups of a scene. When enough has been cleared away, those that may grow back do so all together after
/// some hours, whether somebody plays or not.
/// </summary>
public sealed class BreakableGroupInitializer : Component, IKeepsRecord
{
    private const int SecondsPerHour = 3600;

    private readonly List<BreakableGroup> _sceneGroups = [], _restorableGroups = [];
    private ISaveService _saveService = null!;
    private UserTimeTracker _userTime = null!;
    private ITimerRepository _timers = null!;
    private SavableTimer _timer = null!;
    private RestoreStateSaveData _state = new();

    public required BreakableGroupInitializerData InitializerData { get; init; }

    string IKeepsRecord.UniqueID => InitializerData.StateKey;
    public int RestoreDurationHour { get; init; } = 8;

    /// <summary>One group at this health or below it starts the time, in percent.</summary>
    public int SingleGroupHealthThreshold { get; init; } = 50;

    /// <summary>So does a mean health that has fallen by this much.</summary>
    public int GlobalAverageDropThreshold { get; init; } = 30;

    public int MaxHealthBaseline { get; init; } = 100;

    public void Initialize()
    {
        foreach (var cleanable in World.All<CleanableObject>()) cleanable.Initialize();
        Object.FindAll(_sceneGroups);
        foreach (var group in _sceneGroups)
        {
            group.Initialize();
            // Other groups stay out of the mean and the regrowth, though Run still starts them.
            if (!group.IsRestored) continue;
            _restorableGroups.Add(group);
            group.OnHealthChanged += StartIfNeeded;
        }
        // Comes after the loop because it may call Restore at once, which works on the collected
        // groups.
        SetUpTimer();
        // The argument is not used; this call counts damage that was there before anything
        // changed.
        StartIfNeeded(default);
    }

    public void Run()
    {
        foreach (var group in _sceneGroups) group.Run();
    }

    public void RestoreInstant()
    {
        SetStatus(RestoreStatus.FinishedEarly);
        Restore();
    }

    protected override void OnDestroyed()
    {
        // Null if Initialize never ran. The timer is shared by its key, so the handler must not
        // stay on it.
        _timer?.OnComplete -= TimerCompleted;
        foreach (var group in _restorableGroups) group.OnHealthChanged -= StartIfNeeded;
    }

    [Inject]
    private void Construct(ISaveService saveService, UserTimeTracker userTime, ITimerRepository timers)
    {
        _saveService = saveService;
        _userTime = userTime;
        _timers = timers;
    }

    private void SetUpTimer()
    {
        _state = _saveService.Load<RestoreStateSaveData>(InitializerData.StateKey);
        _timer = _timers.Get(InitializerData.TimerKey);
        // Listens before the saved timer is started, or a completion at once would be missed.
        _timer.OnComplete += TimerCompleted;
        if (_timer.HasSavedTimer())
        {
            if (_state.Status != RestoreStatus.Started) SetStarted();
            if (!_timer.IsRunning) _timer.StartSavedTimer(); // completes at once when its end has passed
        }
        else if (_timer.IsCompletedNew() || _state.Status is RestoreStatus.Finished or RestoreStatus.FinishedEarly)
        {
            // The run has ended but its regrowth is still due, as when FinishedEarly was saved
            // while the zone was not in play.
            SetStatus(RestoreStatus.Finished);
            Restore();
        }
        else if (_state.Status == RestoreStatus.Started) SetStatus(RestoreStatus.ForestFull); // its timer is lost: look anew
    }

    private void StartIfNeeded(float health)
    {
        if (_restorableGroups.Count == 0 || _timer.IsRunning || _state.Status != RestoreStatus.ForestFull || !IsCleared()) return;
        // 8 hours make 8 * 3600 = 28800 seconds. The status changes only if the timer did start.
        if (_timer.Start(RestoreDurationHour * SecondsPerHour, ignoreTimeScale: true)) SetStarted();
    }

    /// <summary>
    /// With the defaults the limit is 100 - 30 = 70: healths of 60 and 80 reach it, 60 and 90 (mean
    /// 75) do not, and a single 50 is enough. The caller rules out an empty list, which has no
    /// mean.
    /// </summary>
    private bool IsCleared()
    {
        var sum = 0f;
        foreach (var group in _restorableGroups)
        {
            if (group.Health <= SingleGroupHealthThreshold) return true;
            sum += group.Health;
        }
        return sum / _restorableGroups.Count <= MaxHealthBaseline - GlobalAverageDropThreshold;
    }

    private void TimerCompleted(Timer timer, TimeSpan left)
    {
        SetStatus(left > TimeSpan.Zero ? RestoreStatus.FinishedEarly : RestoreStatus.Finished);
        Restore();
    }

    private void Restore()
    {
        foreach (var group in _restorableGroups) group.Restore();
        _timer.Stop();
        _timer.ClearSaves();
        _state.StartedAtTicks = 0;
        // Comes last: until then the finished status keeps StartIfNeeded from beginning a new run
        // while some groups are still low.
        SetStatus(RestoreStatus.ForestFull);
    }

    private void SetStarted()
    {
        // A resumed run keeps its first start time; Restore sets it to 0 for the next one.
        if (_state.StartedAtTicks <= 0) _state.StartedAtTicks = _userTime.CurrentDateTime.Ticks;
        SetStatus(RestoreStatus.Started);
    }

    /// <summary>
    /// Saves the whole state, so StartedAtTicks has to be set before this call.
    /// </summary>
    private void SetStatus(RestoreStatus status)
    {
        _state.Status = status;
        _saveService.Save(InitializerData.StateKey, _state);
    }
}
