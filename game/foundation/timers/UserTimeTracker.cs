namespace Kestrum.Modules.TimersService;

/// <summary>
/// The wall clock of the game, in UTC. It counts frames and follows the machine's clock every ten seconds; what it last
/// stored tells the next start how long the player was away.
/// </summary>
public sealed class UserTimeTracker(
    World world,
    IMessagingClient messagingClient,
    ISaveService saveService,
    IAppStatusService appStatusService,
    InternetStatusService internetStatus,
    INetwork network)
    : IDisposable
{
    public const string UniqueId = "user_time_tracker";

    private const float SaveCooldown = 5, CheckTimeCooldown = 10;
    private const int ShortestAbsence = 10;

    private readonly HashSet<Timer> _workTimers = [];
    private SaveData _saveData = new();
    private double _nextSaveTime, _nextCheckTime, _timeAccumulator;

    /// <summary>The player was away for so many seconds while the game was open: no frames ran. Timers know of it already.</summary>
    public event Action<int>? Returned;

    public DateTime CurrentDateTime { get; private set; }

    /// <summary>The last sign of life before this start.</summary>
    public DateTime PreviousOnlineDateTime { get; private set; }

    /// <summary>How long the game was closed, as seen right after a start.</summary>
    public TimeSpan OfflineTime => CurrentDateTime - PreviousOnlineDateTime;

    /// <summary>Whether the clock is set up, and whether there was a network at that time.</summary>
    public (bool IsSetUp, bool IsOnline) IsInitialized { get; private set; }

    internal Clock Clock => world.Clock;

    /// <summary>How far the machine's clock has run away from this one, or was set back behind it, in whole seconds.</summary>
    private int SecondsBehind => (int)Math.Clamp((world.Clock.UtcNow - CurrentDateTime).TotalSeconds, int.MinValue, int.MaxValue);

    public void Initialize()
    {
        _saveData = saveService.Load<SaveData>(UniqueId);
        CurrentDateTime = world.Clock.UtcNow;
        SetUp();
        if (!IsInitialized.IsOnline) internetStatus.OnConnectionStatusChanged += OnConnectionStatusChanged;
        messagingClient.Subscribe<TickData>(OnTick, SubscriptionType.Permanent);
        appStatusService.OnFocus += Synchronise;
    }

    /// <summary>Whole days since the player began.</summary>
    public int GetPassedDays() =>
        _saveData.FirstEnterTimeTicks < 0 ? 0 : (int)Math.Max(0, TimeSpan.FromTicks(CurrentDateTime.Ticks - _saveData.FirstEnterTimeTicks).TotalDays);

    /// <summary>Tells the seconds since 1970 as a server counts them, or -1 when none can be asked.</summary>
    public async Task GetServerTime(Action<int> callback)
    {
        try { callback(await network.GetServerTime()); }
        catch (Exception error) { world.Log.Error($"Error parsing server response: {error.Message}"); }
    }

    /// <summary>Stored ticks as a moment. A record may hold any number.</summary>
    internal static DateTime MomentOf(long ticks) => new(Math.Clamp(ticks, 0, DateTime.MaxValue.Ticks), DateTimeKind.Utc);

    public void Dispose()
    {
        messagingClient.Unsubscribe<TickData>(OnTick);
        internetStatus.OnConnectionStatusChanged -= OnConnectionStatusChanged;
        appStatusService.OnFocus -= Synchronise;
    }

    internal void RegisterTimer(Timer timer) => _workTimers.Add(timer);

    internal void UnregisterTimer(Timer timer) => _workTimers.Remove(timer);

    private void SetUp()
    {
        Synchronise();
        PreviousOnlineDateTime = _saveData.DateTimeTicks > 0 ? MomentOf(_saveData.DateTimeTicks) : CurrentDateTime;
        if (PreviousOnlineDateTime > CurrentDateTime) PreviousOnlineDateTime = CurrentDateTime; // the clock was ahead
        IsInitialized = (true, internetStatus.IsConnected);
    }

    /// <summary>Who began without a network is set up again as soon as there is one.</summary>
    private void OnConnectionStatusChanged(NetworkStatus status)
    {
        if (status == NetworkStatus.NoInternet) return;
        internetStatus.OnConnectionStatusChanged -= OnConnectionStatusChanged;
        SetUp();
    }

    private void OnTick(TickData tick)
    {
        _timeAccumulator += tick.DeltaRealTime;
        if (_timeAccumulator >= 1)
        {
            _timeAccumulator--;
            CurrentDateTime = CurrentDateTime.AddSeconds(1);
        }
        if (SecondsBehind is > ShortestAbsence or < -ShortestAbsence) Synchronise(); // the computer has slept with the window open, or was set
        var time = world.Clock.RealTime;
        if (time >= _nextSaveTime)
        {
            _nextSaveTime = time + SaveCooldown;
            Save();
        }
        if (time >= _nextCheckTime)
        {
            _nextCheckTime = time + CheckTimeCooldown;
            Synchronise();
        }
    }

    /// <summary>
    /// Follows the machine's clock. Time in which no frames ran is an absence, which all timers catch up with; a clock that was
    /// set back takes them along, since nothing has to be waited for twice.
    /// </summary>
    private void Synchronise()
    {
        var secondsAway = SecondsBehind;
        CurrentDateTime = world.Clock.UtcNow;
        _timeAccumulator = 0; // is part of the machine's time already
        if (secondsAway <= ShortestAbsence)
        {
            foreach (var timer in _workTimers)
            {
                if (secondsAway < -ShortestAbsence) timer.MoveWithClock(secondsAway);
                timer.CatchUp();
            }
            return;
        }
        foreach (var timer in (Timer[])[.. _workTimers])
            if (timer.IsRunning) timer.SyncTimeAfterPause(secondsAway); // the end of one may have stopped another
        Returned?.Invoke(secondsAway);
    }

    private void Save()
    {
        if (_saveData.FirstEnterTimeTicks < 0)
            _saveData.FirstEnterTimeTicks = _saveData.DateTimeTicks > 0 ? _saveData.DateTimeTicks : CurrentDateTime.Ticks;
        _saveData.DateTimeTicks = CurrentDateTime.Ticks;
        saveService.Save(UniqueId, _saveData);
    }

    [StoredAs("Kestrum.Modules.TimersService.UserTimeTracker+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public long DateTimeTicks = -1;
        public long FirstEnterTimeTicks = -1;
    }
}
