namespace GameModules.BreakableSystem;

/// <summary>A panel that shows a countdown while it runs.</summary>
public class TimerViewBaseUI : Component, IInitializable
{
    private ITimerRepository _timerRepository = null!;

    /// <summary>Without one nothing is ever shown.</summary>
    public string TimerKey { get; set; } = "";

    public required TimerUI TimerUI { get; init; }

    /// <summary>Shows and hides the panel.</summary>
    public required BounceNarrativeTween BounceNarrativeTween { get; init; }

    /// <summary>Shared with everybody who asks for this key.</summary>
    public SavableTimer? Timer { get; private set; }

    public virtual void Initialize()
    {
        BounceNarrativeTween.Object.Active = false;
        if (TimerKey == "") return;
        Timer = _timerRepository.Get(TimerKey);
        TimerUI.Init(Timer);
        if (Timer.HasSavedTimer() && !Timer.IsRunning) Timer.StartSavedTimer(); // completes at once when its end has passed
        BounceNarrativeTween.Object.Active = Timer.IsRunning;
        Timer.OnStart += Show;
        Timer.OnComplete += Hide;
    }

    protected override void OnDestroyed()
    {
        if (Timer == null) return;
        Timer.OnStart -= Show;
        Timer.OnComplete -= Hide;
    }

    [Inject]
    private void Construct(ITimerRepository timerRepository) => _timerRepository = timerRepository;

    private void Show(Timer timer, TimeSpan left) => BounceNarrativeTween.Show();

    private void Hide(Timer timer, TimeSpan left) => BounceNarrativeTween.Hide();
}
