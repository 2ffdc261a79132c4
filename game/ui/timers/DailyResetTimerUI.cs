/*
 * Counts down to the next occurrence of a fixed time of day and writes what is left. While enabled
 * it is subscribed to TickData, and every tick runs UpdateText. That works out the target anew
 * from the tracker, raises OnReset when it has moved, and writes when the whole second has
 * changed. Tracker and messaging client must be injected before it is enabled.
 */
namespace GameCore;

/// <summary>The time until something renews itself, each day at the same hour. It writes only while it is enabled.</summary>
public sealed class DailyResetTimerUI : Component
{
    private UserTimeTracker _userTimeTracker = null!;
    private IMessagingClient _messagingClient = null!;
    private int _targetHour, _targetMinute, _shown = -1;
    /// <summary>
    /// The default value means that no target is known yet, so the first one raises no OnReset.
    /// </summary>
    private DateTime _day; // for which it counts

    public required Text TimeText { get; init; }
    public string TimeFormat { get; init; } = "{0}:{1}:{2}";

    public int TargetHour
    {
        get => _targetHour;
        init => _targetHour = Math.Clamp(value, 0, 23);
    }

    public int TargetMinute
    {
        get => _targetMinute;
        init => _targetMinute = Math.Clamp(value, 0, 59);
    }

    /// <summary>That has happened since it last wrote, or the clock was set.</summary>
    public event Action? OnReset;

    public void SetTargetTime(int hour, int minute)
    {
        _targetHour = Math.Clamp(hour, 0, 23);
        _targetMinute = Math.Clamp(minute, 0, 59);
        UpdateText();
    }

    [Inject]
    private void Construct(UserTimeTracker userTimeTracker, IMessagingClient messagingClient)
    {
        _userTimeTracker = userTimeTracker;
        _messagingClient = messagingClient;
    }

    protected override void OnEnabled()
    {
        _messagingClient.Subscribe<TickData>(OnTick, SubscriptionType.Disposable);
        // No time left counts as -1, so the text is written anew even if the same second is still
        // left.
        _shown = -1;
        UpdateText();
    }

    protected override void OnDisabled() => _messagingClient.Unsubscribe<TickData>(OnTick);

    private void OnTick(TickData tick) => UpdateText();

    private void UpdateText()
    {
        var now = _userTimeTracker.CurrentDateTime;
        var target = now.Date.AddHours(_targetHour).AddMinutes(_targetMinute);
        // At the target itself the next day counts: with 05:00 set, 04:59:58 leaves two seconds,
        // and 05:00:00 leaves 24:00:00.
        if (target <= now) target = target.AddDays(1);
        if (target != _day)
        {
            var isReset = _day != default;
            _day = target;
            if (isReset) OnReset?.Invoke();
            // A listener of OnReset may have disabled this component, and then nothing more is
            // written.
            if (!Enabled) return;
        }
        var left = target - now;
        if (_shown == (int)left.TotalSeconds) return;
        _shown = (int)left.TotalSeconds;
        // TotalHours, since Hours would give 00 for a full day.
        TimeText.Value = string.Format(TimeFormat, $"{(int)left.TotalHours:00}", $"{left.Minutes:00}", $"{left.Seconds:00}");
    }
}
