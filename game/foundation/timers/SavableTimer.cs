namespace Kestrum.Modules.TimersService;

/// <summary>
/// A countdown that goes on while the game is closed: its end is a moment on the wall clock. An end that passed meanwhile
/// takes effect when <see cref="StartSavedTimer"/> resumes it.
/// </summary>
public sealed class SavableTimer : Timer
{
    private const float SaveInterval = 5;
    private const int UsualLag = 2; // clock and countdown both step in whole seconds

    private readonly ISaveService _saveService;
    private double _nextSaveTime;
    private SaveData _saveData;

    public SavableTimer(ISaveService saveService, IMessagingClient messagingClient, string uniqueID, UserTimeTracker userTimeTracker)
        : base(messagingClient, userTimeTracker)
    {
        _saveService = saveService;
        UniqueID = uniqueID;
        _saveData = saveService.Load<SaveData>(uniqueID);
    }

    /// <summary>Also the key of its record.</summary>
    public string UniqueID { get; }

    public int TotalTimeInSeconds => Seconds(_saveData.EditEndDateTimeTicks - _saveData.StartDateTimeTicks);
    public int PassedTimeInSeconds => Seconds(Now - _saveData.StartDateTimeTicks);
    public int RemainTimeInSeconds => Seconds(_saveData.EditEndDateTimeTicks - Now);
    public DateTime EndDayTime => UserTimeTracker.MomentOf(_saveData.EditEndDateTimeTicks);

    public override float NormalizedProgress =>
        TotalTimeInSeconds is var total and not 0 ? Math.Clamp((float)PassedTimeInSeconds / total, 0, 1) : 1;

    private long Now => UserTimeTracker.CurrentDateTime.Ticks;

    /// <summary>There is a run that has not been completed, even if its end has passed.</summary>
    public bool HasSavedTimer() => !_saveData.IsCompleted && _saveData.FixedEndDateTimeTicks > 0;

    public bool IsFirstStart() => !_saveData.IsCompleted && _saveData.FixedEndDateTimeTicks <= 0;

    /// <summary>Its end has passed.</summary>
    public bool IsCompleted() => RemainTimeInSeconds <= 0;

    /// <summary>It has been completed, and whoever waited for that has been told.</summary>
    public bool IsCompletedNew() => _saveData.IsCompleted;

    /// <summary>Goes on with a run that is stored, or begins a new one of this length.</summary>
    public override bool Start(int seconds, bool ignoreTimeScale = false)
    {
        if (IsRunning) return false;
        if (!HasSavedTimer()) Stamp(seconds);
        _saveData.IsCompleted = false;
        Save();
        return base.Start(seconds, ignoreTimeScale);
    }

    /// <summary>Resumes the stored run, and completes it at once when its end has passed.</summary>
    public void StartSavedTimer()
    {
        if (PassedTimeInSeconds < 0) MoveWithClock(PassedTimeInSeconds); // the machine's clock was set back behind its start
        var remaining = RemainTimeInSeconds;
        if (remaining <= 0) Complete();
        else Start(remaining, ignoreTimeScale: true);
    }

    public override void Complete()
    {
        _saveData.IsCompleted = true;
        Save();
        base.Complete();
    }

    public override void AddTime(int seconds) => MoveEnd(seconds);

    public override void RemoveTime(int seconds) => MoveEnd(-seconds);

    public void Save() => _saveService.Save(UniqueID, _saveData);

    public void ClearSaves()
    {
        _saveData = new SaveData();
        Save();
    }

    /// <summary>Begins a new stored run now, whatever was stored before.</summary>
    internal void StartAnew(int seconds, bool ignoreTimeScale)
    {
        Stop();
        _saveData = new SaveData();
        Start(seconds, ignoreTimeScale);
    }

    /// <summary>Its end lies on the wall clock, so only the countdown has to catch up.</summary>
    internal override void SyncTimeAfterPause(int seconds) => Resume();

    internal override void MoveWithClock(int seconds)
    {
        var ticks = seconds * TimeSpan.TicksPerSecond;
        _saveData.StartDateTimeTicks += ticks;
        _saveData.FixedEndDateTimeTicks += ticks;
        _saveData.EditEndDateTimeTicks += ticks;
        Save();
    }

    internal override void CatchUp()
    {
        var lag = (int)RemainTime.TotalSeconds - Math.Max(RemainTimeInSeconds, 0);
        if (IgnoresTimeScale && lag > UsualLag) base.RemoveTime(lag);
    }

    protected override void CallOnUpdateTick()
    {
        var time = UserTimeTracker.Clock.Time;
        if (time < _nextSaveTime) return;
        _nextSaveTime = time + SaveInterval;
        Save();
    }

    private static int Seconds(long ticks) => (int)MathF.Round((float)TimeSpan.FromTicks(ticks).TotalSeconds);

    private void Stamp(int seconds)
    {
        _saveData.StartDateTimeTicks = Now;
        _saveData.FixedEndDateTimeTicks = _saveData.EditEndDateTimeTicks = Now + seconds * TimeSpan.TicksPerSecond;
    }

    private void MoveEnd(int seconds)
    {
        if (!IsRunning && !HasSavedTimer()) return;
        _saveData.EditEndDateTimeTicks += seconds * TimeSpan.TicksPerSecond;
        Save();
        if (IsRunning) Resume();
    }

    private void Resume()
    {
        Stop();
        StartSavedTimer();
    }

    [StoredAs("Kestrum.Modules.TimersService.SavableTimer+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public long StartDateTimeTicks;
        public long FixedEndDateTimeTicks;
        public long EditEndDateTimeTicks;
        public bool IsCompleted;
    }
}
