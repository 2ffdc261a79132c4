namespace GameCore;

/// <summary>Gives a stored timer more time, step by step, up to its most.</summary>
internal sealed class TimerTimeAdder : Component
{
    private ITimerRepository _timerRepository = null!;

    public required string TimerKey { get; init; }
    public int TimerDurationMinutes { get; init; } = 60;
    public int StepMinutes { get; init; } = 15;
    public bool IgnoreTimeScale { get; init; } = true;

    /// <summary>The one that was given time last.</summary>
    public SavableTimer? Timer { get; private set; }

    public void AddTime()
    {
        if (TimerKey != "" && TimerDurationMinutes > 0 && StepMinutes > 0)
            Timer = _timerRepository.GetOrAddTimeWithMax(TimerKey, StepMinutes * 60, TimerDurationMinutes * 60, IgnoreTimeScale);
    }

    [Inject]
    private void Construct(ITimerRepository timerRepository) => _timerRepository = timerRepository;
}
