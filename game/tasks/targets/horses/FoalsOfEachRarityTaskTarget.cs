namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the rarities that foals of this ranch have grown up to be, and leads to the pen while one is missing.</summary>
internal sealed class FoalsOfEachRarityTaskTarget(IStableService stable, IMessagingClient messages)
    : SceneTaskTarget<FoalsOfEachRarityObjective, InteractableArea>
{
    private static readonly Rarity[] Rarities = Enum.GetValues<Rarity>();

    public override int MaxProgress => Rarities.Length;

    public override int Progress
    {
        get
        {
            var raised = 0;
            foreach (var rarity in Rarities)
                if (stable.HasRaised(rarity)) raised++;
            return raised;
        }
    }

    /// <summary>Only there is it celebrated.</summary>
    public override bool IsCompleted => IsCurrentContext && base.IsCompleted;

    protected override bool IsMeant(InteractableArea area) => area.UniqueID == Objective.BreedInteractableAreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override void Start() => messages.Subscribe<RaisedRarityMessage>(Count, SubscriptionType.Disposable);

    protected override void Stop() => messages.Unsubscribe<RaisedRarityMessage>(Count);

    private void Count(RaisedRarityMessage message) => InvokeOnProgressChanged(this, Progress);
}
