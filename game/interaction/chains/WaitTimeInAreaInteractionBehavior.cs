namespace GameModules.InteractableSystem;

/// <summary>A step that is done when somebody has stood in its area long enough. Who leaves early begins again.</summary>
public class WaitTimeInAreaInteractionBehavior : TickTimeInteractionBehavior
{
    private Predicate<IInteractionEntity>? _isAble, _isOnFoot;
    private bool _isStarted;

    public string UniqueID { get; init; } = "";
    public required InteractableArea InteractableArea { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    /// <summary>Marks where one has to stand, also while the area is gone because nobody waits. The area itself when none is given.</summary>
    public SceneObject Post { get => field ??= InteractableArea.Object; init; }

    /// <summary>The step is running, and nothing holds it up.</summary>
    public new bool IsWorking => _isStarted && !IsHeldUp;

    /// <summary>Nobody can work there for now. Whoever waits for it waits on, and the work begins anew afterwards.</summary>
    public bool IsHeldUp
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!_isStarted) return;
            if (value) Close();
            else Open();
        }
    }

    /// <summary>Whoever has come for it gets ready first, and the time does not run yet.</summary>
    public Predicate<IInteractionEntity>? IsGettingReady { get; set; }

    /// <summary>For whom the time runs.</summary>
    public IInteractionEntity? Worker
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            OnWorkerChanged?.Invoke();
        }
    }

    public event Action? OnWorkerChanged;

    /// <summary>Somebody has worked to the end. A step that found nothing to do completes without it.</summary>
    public event Action? OnWorkDone;

    /// <summary>The work waits, and he has all that it takes.</summary>
    public bool IsFor(IInteractionEntity entity) => CanInteractWith(entity);

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        Rest();
        Close();
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Leave;
    }

    public override void Dispose()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Leave;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    public override void StartInteraction()
    {
        _isStarted = true;
        if (!IsHeldUp) Open();
    }

    public override void InterruptInteraction()
    {
        StopTickTime();
        Rest();
        Close();
    }

    public override void DoCompleteInteraction()
    {
        Rest();
        ProgressBar?.Hide();
        InteractableArea.Hide();
    }

    protected override bool IsTimePassing => Worker == null || IsGettingReady?.Invoke(Worker) != true;

    protected virtual bool CanInteractWith(IInteractionEntity entity) => IsWorking && Worker == null;

    protected virtual void StartProcess() => StartTickTime();

    protected virtual void StopProcess() => StopTickTime();

    protected override void OnProgressChanged(float progress) => ProgressBar?.Fill(progress);

    protected override void OnCompleteTimer()
    {
        OnWorkDone?.Invoke();
        base.OnCompleteTimer();
    }

    protected void CompleteThisInteract() => CompleteInteraction();

    /// <summary>The work is lost. Whoever else stands there and can do it begins anew.</summary>
    protected void Dismiss()
    {
        Worker = null;
        ProgressBar?.StopBounce();
        ProgressBar?.ResetFill();
        StopProcess();
        if (InteractableArea.IsInteractionEnabled) TakeUpSomebody();
    }

    private void Open()
    {
        InteractableArea.Show();
        ProgressBar?.Show();
        TakeUpSomebody();
    }

    private void Close()
    {
        ProgressBar?.HideImmediately();
        InteractableArea.HideImmediately();
    }

    /// <summary>Who sits in the saddle there leaves it to others, if there are any.</summary>
    private void TakeUpSomebody()
    {
        var able = InteractableArea.PickInside(_isOnFoot ??= one => !one.Interactor.IsCarried && CanInteractWith(one))
            ?? InteractableArea.PickInside(_isAble ??= CanInteractWith);
        if (able != null) Enter(able);
    }

    private void Enter(IInteractionEntity entity)
    {
        if (!CanInteractWith(entity)) return;
        Worker = entity;
        ProgressBar?.StartBounce();
        StartProcess();
    }

    private void Leave(IInteractionEntity entity)
    {
        if (entity == Worker) Dismiss();
    }

    private void Rest()
    {
        Worker = null;
        _isStarted = false;
    }
}
