namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the rarities that foals of this ranch have grown up to be, and leads to the pen while one is missing.</summary>
internal sealed class FoalsOfEachRarityTaskTarget(IStableService stable, IMessagingClient messages)
    : SceneTaskTarget<FoalsOfEachRarityObjective, InteractableArea>
{
    private static readonly Rarity[] Rarities = Enum.GetValues<Rarity>();

    private bool _isMissing; // the way is asked for in every frame

    public override int MaxProgress => Rarities.Length;

    public override int Progress => Rarities.Count(stable.HasRaised);

    public override bool IsCompleted => false;

    protected override SceneObject? FindGoal() => _isMissing ? base.FindGoal() : null;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _isMissing = Progress < MaxProgress;
    }

    protected override bool IsMeant(InteractableArea area) => area.UniqueID == Objective.BreedInteractableAreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override void Start() => messages.Subscribe<RaisedRarityMessage>(Count, SubscriptionType.Disposable);

    protected override void Stop() => messages.Unsubscribe<RaisedRarityMessage>(Count);

    private void Count(RaisedRarityMessage message)
    {
        var progress = Progress;
        _isMissing = progress < MaxProgress;
        InvokeOnProgressChanged(this, progress);
    }
}
