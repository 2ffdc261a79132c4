namespace Kestrum.Modules.TimersService;

/// <summary>A countdown that matters only while the game runs. It goes on whatever the speed of the game's own clock.</summary>
public class Timer(IMessagingClient messagingClient, UserTimeTracker userTimeTracker)
{
    private float _timer; // frame time on its way to the next step
    private TimeSpan _totalTime;

    /// <summary>Told the time that is left.</summary>
    public event Action<Timer, TimeSpan>? OnStart, OnUpdate, OnComplete;

    public bool IsRunning { get; private set; }

    /// <summary>Seconds between two steps of the countdown.</summary>
    public float TickRateSeconds { get; set; } = 1;

    public TimeSpan RemainTime { get; private set; }

    /// <summary>From 0 at the start to 1 at the end.</summary>
    public virtual float NormalizedProgress => GetRelativeProgress();

    public float InversedNormalizedProgress => _totalTime > TimeSpan.Zero ? (float)(RemainTime / _totalTime) : 0;

    protected UserTimeTracker UserTimeTracker => userTimeTracker;

    /// <summary>It counts real seconds, whatever the speed of the game.</summary>
    protected bool IgnoresTimeScale { get; private set; }

    /// <summary>How far the countdown has come, also where the progress is read from the wall clock.</summary>
    public float GetRelativeProgress() => 1 - InversedNormalizedProgress;

    /// <summary>False when it is already running; then nothing changes.</summary>
    public virtual bool Start(int seconds, bool ignoreTimeScale = false)
    {
        if (IsRunning) return false;
        IsRunning = true;
        IgnoresTimeScale = ignoreTimeScale;
        _totalTime = RemainTime = TimeSpan.FromSeconds(seconds);
        messagingClient.Subscribe<TickData>(OnTick, SubscriptionType.Permanent);
        userTimeTracker.RegisterTimer(this);
        OnStart?.Invoke(this, RemainTime);
        return true;
    }

    public void Stop()
    {
        messagingClient.Unsubscribe<TickData>(OnTick);
        IsRunning = false;
        userTimeTracker.UnregisterTimer(this);
    }

    public virtual void Complete()
    {
        Stop();
        OnComplete?.Invoke(this, RemainTime);
    }

    public virtual void AddTime(int seconds) => RemainTime += TimeSpan.FromSeconds(seconds);

    public virtual void RemoveTime(int seconds) => RemainTime = Longer(RemainTime - TimeSpan.FromSeconds(seconds), TimeSpan.Zero);

    /// <summary>Takes off the time during which no frames ran.</summary>
    internal virtual void SyncTimeAfterPause(int seconds) => RemoveTime(seconds);

    /// <summary>The machine's clock was set, and no time has passed.</summary>
    internal virtual void MoveWithClock(int seconds) { }

    /// <summary>The clock has just followed the machine's, and frames may have stalled since the last time.</summary>
    internal virtual void CatchUp() { }

    /// <summary>After each step of the countdown.</summary>
    protected virtual void CallOnUpdateTick() { }

    private static TimeSpan Longer(TimeSpan one, TimeSpan other) => one > other ? one : other;

    private void OnTick(TickData tick)
    {
        var clock = userTimeTracker.Clock;
        _timer += IgnoresTimeScale ? clock.RealDelta : clock.Delta;
        if (_timer <= TickRateSeconds) return;
        _timer -= TickRateSeconds;
        RemainTime = Longer(RemainTime - TimeSpan.FromMilliseconds(MathF.Round(TickRateSeconds * 1000)), TimeSpan.Zero);
        OnUpdate?.Invoke(this, RemainTime);
        CallOnUpdateTick();
        if (RemainTime <= TimeSpan.Zero) Complete();
    }
}
