namespace GameModules.BreakableSystem;

/// <summary>The time until the scene's zone has grown back, shown while it runs.</summary>
public sealed class RestoreTimerView : Component
{
    private ITimerRepository _timerRepository = null!;

    public required TimerUI TimerUI { get; init; }

    /// <summary>Shows and hides the panel.</summary>
    public required BounceNarrativeTween BounceNarrativeTween { get; init; }

    public BreakableGroupInitializerData Data { get; private set; } = null!;

    /// <summary>The one that the zone itself uses.</summary>
    public SavableTimer? Timer { get; private set; }

    public void Initialize()
    {
        Timer = _timerRepository.Get(Data.TimerKey);
        TimerUI.Init(Timer);
        Timer.OnStart += Show;
        Timer.OnComplete += Hide;
        var runs = Timer.HasSavedTimer() && !Timer.IsCompleted();
        BounceNarrativeTween.Object.Active = runs;
        if (runs && !Timer.IsRunning) Timer.StartSavedTimer();
    }

    protected override void OnDestroyed()
    {
        if (Timer == null) return;
        Timer.OnStart -= Show;
        Timer.OnComplete -= Hide;
    }

    [Inject]
    private void Construct(ITimerRepository timerRepository, BreakableGroupInitializerData data) => (_timerRepository, Data) = (timerRepository, data);

    private void Show(Timer timer, TimeSpan left) => BounceNarrativeTween.Show();

    private void Hide(Timer timer, TimeSpan left) => BounceNarrativeTween.Hide();
}
