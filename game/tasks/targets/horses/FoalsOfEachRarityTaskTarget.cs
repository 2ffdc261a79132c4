namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the rarities among the horses that were born here, and leads to the pen while one is missing.</summary>
internal sealed class FoalsOfEachRarityTaskTarget(IStableService stable, IMessagingClient messages)
    : SceneTaskTarget<FoalsOfEachRarityObjective, InteractableArea>
{
    private static readonly int Rarities = Enum.GetValues<Rarity>().Length;

    private bool _isMissing; // the way is asked for in every frame

    public override int MaxProgress => Rarities;

    public override int Progress => stable.GetAllHorses()
        .Where(static horse => horse.Personal is { IsFamily: false } born && !born.HorseType.HasFlag(HorseType.Purchased))
        .Select(static horse => horse.Rarity.Rarity).Distinct().Count();

    public override bool IsCompleted => false;

    public override SceneObject? GetWaypoint() => _isMissing ? base.GetWaypoint() : null;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _isMissing = Progress < MaxProgress;
    }

    protected override bool IsMeant(InteractableArea area) => area.UniqueID == Objective.BreedInteractableAreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override void Start()
    {
        messages.Subscribe<CompleteGrowingMessage>(Count, SubscriptionType.Disposable);
        messages.Subscribe<RemoveHorseMessage>(Count, SubscriptionType.Disposable);
    }

    protected override void Stop()
    {
        messages.Unsubscribe<CompleteGrowingMessage>(Count);
        messages.Unsubscribe<RemoveHorseMessage>(Count);
    }

    private void Count<TMessage>(TMessage message)
    {
        var progress = Progress;
        _isMissing = progress < MaxProgress;
        InvokeOnProgressChanged(this, progress);
    }
}
