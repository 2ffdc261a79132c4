namespace GameCore.Gameplay.Interactable;

/// <summary>Lets a place wear out: every so often it breaks down, and nobody is served until somebody has come with a tool and used it up.</summary>
public sealed class ToolInteractionBehavior : WaitTimeInAreaInteractionBehavior, IUpgradableObject
{
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private LastingSound _repairing = null!;
    private int _breakdownCount;
    private bool _isAwaited, _outlastsGuest;

    /// <summary>Where tools come from. Nothing breaks before it stands.</summary>
    public IPlaceBuilder? RequiredPlace { get; set; }

    /// <summary>What counts as the tool.</summary>
    public required ItemFilter Filter { get; init; }

    /// <summary>It breaks at every so many uses.</summary>
    public int BreakdownFrequency { get; init; } = 3;

    /// <summary>The uses that it has behind it whenever the required place is built or upgraded.</summary>
    public int AwakeBreakdownCount { get; init; } = 3;

    /// <summary>While another place is broken it outlasts its turn.</summary>
    public bool BreaksAlone { get; init; }

    /// <summary>Play for as long as it is broken.</summary>
    public ParticleEmitter[] Effects { get; init; } = [];

    /// <summary>Other work at the place, which rests for as long as it is broken.</summary>
    public WaitTimeInAreaInteractionBehavior[] Halts { get; init; } = [];

    public AudioData? RepairSound { get; init; }
    public AudioData? BreakSound { get; init; }

    public bool IsBroken
    {
        get;
        private set
        {
            field = value;
            OnWearChanged?.Invoke(value);
        }
    }

    /// <summary>It has broken down, or works again.</summary>
    public event Action<bool>? OnWearChanged;

    /// <summary>It breaks here and now, with or without a guest, and can be mended at once. Whoever is being served waits on.</summary>
    public void BreakDown()
    {
        _outlastsGuest = true;
        if (!IsBroken) Break();
    }

    void IUpgradableObject.RestoreUpgrade(int level) { }

    /// <summary>What has just been paid for works, and whoever waits there is served.</summary>
    void IUpgradableObject.Upgrade(int level)
    {
        if (!IsBroken) return;
        ClearBreakdown();
        base.InterruptInteraction();
        if (_isAwaited) CompleteInteraction();
    }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        RequiredPlace?.OnPlaced += Wake;
        if (IsBroken) base.StartInteraction(); // a mission may begin before its place does
    }

    public override void Dispose()
    {
        RequiredPlace?.OnPlaced -= Wake;
        base.Dispose();
    }

    public override void StartInteraction()
    {
        _isAwaited = true;
        if (IsBroken) return;
        var isWornOut = RequiredPlace is { IsPlaced: true } && ++_breakdownCount >= BreakdownFrequency;
        if (isWornOut) _breakdownCount = 0;
        if (isWornOut && !IsSpared) Break();
        else CompleteInteraction();
    }

    public override void InterruptInteraction()
    {
        _isAwaited = false;
        if (_outlastsGuest) return;
        ClearBreakdown();
        base.InterruptInteraction();
    }

    public override void DoCompleteInteraction()
    {
        _isAwaited = false;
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
        if (FindTool(Worker) == null)
        {
            Dismiss();
            return;
        }
        var isAwaited = _isAwaited;
        base.OnCompleteTimer();
        if (!isAwaited) DoCompleteInteraction(); // no guest's chain does it
    }

    private IItem? FindTool(IInteractionEntity? entity) => (entity as IItemHolderOwner)?.ItemHolder.GetFirstOrDefaultReservedSlot(Filter)?.Item;

    private bool IsSpared => BreaksAlone && World.Find<ToolInteractionBehavior>(static other => other.IsBroken) != null;

    private void Break()
    {
        _breakdownCount = 0;
        IsBroken = true;
        foreach (var work in Halts) work.IsHeldUp = true;
        foreach (var effect in Effects) effect.Play();
        if (BreakSound != null) _audioService.Play(BreakSound, Object.Position);
        base.StartInteraction();
    }

    private void ClearBreakdown()
    {
        if (!IsBroken) return;
        IsBroken = false;
        _outlastsGuest = false;
        foreach (var work in Halts) work.IsHeldUp = false;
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
