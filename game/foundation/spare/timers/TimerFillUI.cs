namespace Kestrum.Modules.TimersService;

/// <summary>Finds its timer by key, and also fills an image with what is left of it.</summary>
public sealed class TimerFillUI : TimerUI
{
    private ITimerRepository _timerRepository = null!;
    private double _maxSeconds;

    public Image? FillImage { get; init; }
    public string TimerKey { get; init; } = "";

    /// <summary>What a full image stands for. Without it that is the first time that is shown.</summary>
    public double MaxSeconds
    {
        get => _maxSeconds;
        set => _maxSeconds = Math.Max(value, 0);
    }

    public override void SetTimeText(TimeSpan time)
    {
        if (_maxSeconds <= 0) _maxSeconds = time.TotalSeconds; // a timer that does not run yet settles nothing
        SetFill(_maxSeconds > 0 ? (float)(time.TotalSeconds / _maxSeconds) : 0);
        base.SetTimeText(time);
    }

    public void SetFill(float normalized) => FillImage?.Fill = Math.Clamp(normalized, 0, 1);

    public void SetFill(float remaining, float maximum)
    {
        if (maximum > 0) _maxSeconds = maximum;
        SetFill(maximum > 0 ? remaining / maximum : 0);
    }

    protected override void OnEnabled()
    {
        if (TimerKey == "" || !IsActive) return;
        var timer = _timerRepository.Get(TimerKey);
        Init(timer);
        if (!timer.HasSavedTimer()) SetTimeText(TimeSpan.Zero);
        else if (!timer.IsRunning) timer.StartSavedTimer();
    }

    [Inject]
    private void Construct(ITimerRepository timerRepository) => _timerRepository = timerRepository;
}
