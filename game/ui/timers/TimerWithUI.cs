/// <summary>Counts down by itself and shows the time left.</summary>
public sealed class TimerWithUI : Component
{
    private Routine _updateTimeRoutine;
    private int _shown = -1;

    public required Text TimerText { get; init; }

    public float CurrentTime { get; private set; }

    /// <summary>Takes the place of a countdown that still runs.</summary>
    public void Init(float time, Action? callback)
    {
        DisableTimer();
        (CurrentTime, _shown) = (time, -1);
        _updateTimeRoutine = Run(CountDown(callback));
    }

    public void DisableTimer() => _updateTimeRoutine.Stop();

    private IEnumerator<Wait> CountDown(Action? callback)
    {
        while (CurrentTime > 0)
        {
            CurrentTime -= World.Clock.Delta;
            Show(Math.Max(CurrentTime, 0));
            yield return Wait.Frame;
        }
        Show(0);
        callback?.Invoke();
    }

    private void Show(float time)
    {
        if (_shown == (int)time) return;
        _shown = (int)time;
        TimerText.Value = GameCore.TimeText.Of(time);
    }
}
