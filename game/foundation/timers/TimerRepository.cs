/*
 * Hands out savable timers by key from a cache, so callers that ask for the same key share one
 * countdown. Get makes the timer on first request and resumes a saved countdown that is
 * unfinished; GetOrStart and GetOrAddTimeWithMax build on it.
 */
namespace Kestrum.Modules.TimersService;

internal sealed class TimerRepository(ISaveService saveService, IMessagingClient messagingClient, UserTimeTracker userTimeTracker) : ITimerRepository
{
    private readonly Dictionary<string, SavableTimer> _cache = [];

    public SavableTimer Get(string key)
    {
        if (_cache.TryGetValue(key, out var timer)) return timer;
        timer = new SavableTimer(saveService, messagingClient, key, userTimeTracker);
        if (IsLive(timer)) timer.StartSavedTimer();
        _cache.Add(key, timer);
        return timer;
    }

    public SavableTimer GetOrStart(string key, int seconds, bool ignoreTimeScale = true)
    {
        var timer = Get(key);
        // A saved countdown counts even when it has run out: the timer is returned as it is, and
        // seconds is ignored.
        if (!timer.HasSavedTimer()) timer.Start(seconds, ignoreTimeScale);
        return timer;
    }

    public SavableTimer GetOrAddTimeWithMax(string key, int addSeconds, int maxSeconds, bool ignoreTimeScale = true)
    {
        var timer = Get(key);
        if (addSeconds <= 0 || maxSeconds <= 0) return timer;
        if (!IsLive(timer))
        {
            timer.StartAnew(Math.Min(addSeconds, maxSeconds), ignoreTimeScale);
            return timer;
        }
        if (!timer.IsRunning) timer.StartSavedTimer();
        var remaining = (int)Math.Round(timer.RemainTime.TotalSeconds, MidpointRounding.AwayFromZero);
        // The time left is capped, not the addition: with 50 seconds left, 30 to add and a maximum
        // of 60, only 10 are added.
        if (remaining < maxSeconds) timer.AddTime(Math.Min(maxSeconds - remaining, addSeconds));
        return timer;
    }

    public bool TryGet(string key, [NotNullWhen(true)] out SavableTimer? timer) => _cache.TryGetValue(key, out timer);

    public void Register(string key, SavableTimer timer) => _cache[key] = timer;

    private static bool IsLive(SavableTimer timer) => timer.HasSavedTimer() && !timer.IsCompleted();
}
