namespace GameCore.Gameplay.Interactable;

/// <summary>Lets a place wear out: every so often it breaks down, and nobody is served until somebody has come with a tool and used it up.</summary>
public sealed class ToolInteractionBehavior : WaitTimeInAreaInteractionBehavior
{
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private LastingSound _repairing = null!;
    private int _breakdownCount;

    /// <summary>Where tools come from. Nothing breaks before it stands.</summary>
    public IPlaceBuilder? RequiredPlace { get; set; }

    /// <summary>What counts as the tool.</summary>
    public required ItemFilter Filter { get; init; }

    /// <summary>It breaks at every so many uses.</summary>
    public int BreakdownFrequency { get; init; } = 3;

    /// <summary>The uses that it has behind it whenever the required place is built or upgraded.</summary>
    public int AwakeBreakdownCount { get; init; } = 3;

    /// <summary>Play for as long as it is broken.</summary>
    public ParticleEmitter[] Effects { get; init; } = [];

    public AudioData? RepairSound { get; init; }
    public AudioData? BreakSound { get; init; }

    public bool IsBroken { get; private set; }

    /// <summary>The next use breaks it, unless it is broken already.</summary>
    public void WearOut()
    {
        if (!IsBroken) _breakdownCount = BreakdownFrequency;
    }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        RequiredPlace?.OnPlaced += Wake;
    }

    public override void Dispose()
    {
        RequiredPlace?.OnPlaced -= Wake;
        base.Dispose();
    }

    public override void StartInteraction()
    {
        if (RequiredPlace is not { IsPlaced: true } || ++_breakdownCount < BreakdownFrequency)
        {
            CompleteInteraction();
            return;
        }
        _breakdownCount = 0;
        IsBroken = true;
        foreach (var effect in Effects) effect.Play();
        if (BreakSound != null) _audioService.Play(BreakSound, Object.Position);
        base.StartInteraction();
    }

    public override void InterruptInteraction()
    {
        ClearBreakdown();
        base.InterruptInteraction();
    }

    public override void DoCompleteInteraction()
    {
        if (!IsBroken) return;
        if (Worker is IItemHolderOwner owner && FindTool(Worker) is { } tool) _poolService.Consume(tool, owner.ItemHolder);
        ClearBreakdown();
        base.DoCompleteInteraction();
    }

    protected override bool CanInteractWith(IInteractionEntity entity) => base.CanInteractWith(entity) && FindTool(entity) != null;

    protected override void StartProcess()
    {
        _repairing.Play(RepairSound, Object.Position, Object);
        base.StartProcess();
    }

    protected override void StopProcess()
    {
        base.StopProcess();
        _repairing.Stop();
    }

    /// <summary>A repair whose tool has left the hands does not count.</summary>
    protected override void OnCompleteTimer()
    {
        if (FindTool(Worker) != null) base.OnCompleteTimer();
        else Dismiss();
    }

    private IItem? FindTool(IInteractionEntity? entity) => (entity as IItemHolderOwner)?.ItemHolder.GetFirstOrDefaultReservedSlot(Filter)?.Item;

    private void ClearBreakdown()
    {
        if (!IsBroken) return;
        IsBroken = false;
        _repairing.Stop();
        foreach (var effect in Effects) effect.Stop();
    }

    private void Wake(object sender, PlaceBuilderEventArgs args) => _breakdownCount = AwakeBreakdownCount;

    [Inject]
    private void Construct(IPoolService poolService, IAudioService audioService)
    {
        _poolService = poolService;
        _audioService = audioService;
        _repairing = new(audioService);
    }
}
