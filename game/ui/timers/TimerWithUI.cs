/// <summary>Counts down by itself and shows the time left.</summary>
public sealed class TimerWithUI : Component
{
    private Routine _updateTimeRoutine;
    private IEnumerable<Wait>? _countDown;
    private Action? _callback;

    public required Text TimerText { get; init; }

    /// <summary>While it says so, the time stands still and is not shown: a clock that does not go looks broken.</summary>
    public Func<bool>? IsHeld { get; set; }

    public float CurrentTime { get; private set; }

    /// <summary>Takes the place of a countdown that still runs.</summary>
    public void Init(float time, Action? callback)
    {
        CurrentTime = time;
        _callback = callback;
        World.Routines.Replace(ref _updateTimeRoutine, _countDown ??= CountDown(), Object);
    }

    public void DisableTimer() => _updateTimeRoutine.Stop();

    private IEnumerable<Wait> CountDown()
    {
        while (CurrentTime > 0)
        {
            var isHeld = IsHeld?.Invoke() == true;
            if (!isHeld) CurrentTime -= World.Clock.Delta;
            TimerText.Object.Active = !isHeld;
            TimerText.WriteTime(Math.Max(CurrentTime, 0));
            yield return Wait.Frame;
        }
        TimerText.WriteTime(0);
        _callback?.Invoke();
    }
}
