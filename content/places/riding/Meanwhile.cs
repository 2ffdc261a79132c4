namespace Content.Places;

/// <summary>The horse that is served, or its rider, keeps up a movement for as long as some steps take.</summary>
internal sealed class Meanwhile(params InteractionBehaviorBase[] steps) : HorseInteractionBehavior
{
    private readonly InteractionChain _steps = new(steps);
    private Animator? _mover;

    public required Cue Movement { get; init; }

    public bool IsTheRiders { get; init; }

    /// <summary>For the rider's hand. It lies out of sight below this step's object until then.</summary>
    public SceneObject? Tool { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _steps.Initialize(place);
    }

    public override void Dispose()
    {
        _steps.Dispose();
        base.Dispose();
    }

    public override void DoCompleteInteraction() => Rest();

    public override void InterruptInteraction()
    {
        Rest();
        _steps.StopExecution();
    }

    protected override void Start(IServedHorse horse)
    {
        _mover = IsTheRiders ? (horse as HorseActor)?.Context.Rider?.Object.FindBelow<Animator>() : horse.VisualController.Root;
        _mover?.SetBool(Movement, true);
        if (_mover != null) Tool?.HandTo(_mover);
        _steps.OnCompleted += Completion;
        _steps.StartExecution();
    }

    private void Rest()
    {
        _steps.OnCompleted -= Completion;
        if (_mover.IsAlive()) _mover.SetBool(Movement, false);
        if (Tool.IsAlive()) Tool.PutAway(Object);
        _mover = null;
    }
}
