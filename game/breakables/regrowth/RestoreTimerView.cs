namespace GameModules.BreakableSystem;

/// <summary>The time until a zone has grown back, shown while it runs.</summary>
public sealed class RestoreTimerView : Component
{
    private ITimerRepository _timerRepository = null!;

    /// <summary>The zone of the scene.</summary>
    public BreakableGroupInitializerData Data { get; private set; } = null!;

    public required TimeDisplay TimerUI { get; init; }

    /// <summary>The one that the zone itself uses.</summary>
    public SavableTimer? Timer { get; private set; }

    public void Initialize()
    {
        Timer = _timerRepository.Get(Data.TimerKey);
        Timer.OnStart += Show;
        Timer.OnUpdate += Write;
        Timer.OnComplete += Hide;
        if (Timer.HasSavedTimer() && !Timer.IsCompleted())
        {
            if (!Timer.IsRunning) Timer.StartSavedTimer();
            Write(Timer, Timer.RemainTime);
            TimerUI.Object.Active = true;
        }
        else TimerUI.Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (Timer == null) return;
        Timer.OnStart -= Show;
        Timer.OnUpdate -= Write;
        Timer.OnComplete -= Hide;
    }

    [Inject]
    private void Construct(ITimerRepository timerRepository, BreakableGroupInitializerData data) => (_timerRepository, Data) = (timerRepository, data);

    private void Show(Timer timer, TimeSpan left)
    {
        Write(timer, left);
        TimerUI.Show();
    }

    private void Write(Timer timer, TimeSpan left) => TimerUI.SetTime((float)left.TotalSeconds);

    private void Hide(Timer timer, TimeSpan left) => TimerUI.Hide();
}
