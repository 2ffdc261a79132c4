/*
 * Reads the wallet in Initialize and Start, then adds each gain that a message reports, up to the
 * objective's count. A building that is placed at the required level fills the progress at once,
 * whatever the wallet holds. Start looks again before it listens, since the wallet or the building
 * may have changed since Initialize, and each placing of a tracked builder repeats that look.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Follows what the wallet holds, but never down. A place that is built makes it unnecessary.</summary>
internal sealed class TakeUpResourcePlacementTaskTarget(
    IMessagingClient messagingClient, IGameResourcesService resourcesService, ISaveService saveService, Provisions provisions)
    : TaskTarget<TakeUpResourcePlacementObjective>
{
    private ResourceSources _sources = null!;
    private List<PlaceBuilder> _trackedPlaceBuilders = [];

    public override bool IsPossible => _sources.Exist;

    /// <summary>Planks are sawn in more than one scene, and are as good from each.</summary>
    public override bool IsCurrentContext => base.IsCurrentContext || IsForPlanks;

    private bool IsForPlanks => Objective.Currency.CurrencyType == CurrencyType.Plank;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _sources = new(World, Objective.Currency.CurrencyType);
        if (Objective.BuildPlacementID != "") _trackedPlaceBuilders = FindInScene<PlaceBuilder>(builder => builder.UniqueID == Objective.BuildPlacementID);
        TryAutoComplete();
    }

    protected override void Start()
    {
        TryAutoComplete();
        // A completed task attaches nothing. Stop may still run, as removing an absent OnPlaced
        // handler has no effect.
        if (IsCompleted) return;
        messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
        foreach (var builder in _trackedPlaceBuilders) builder.OnPlaced += LookAgain;
    }

    protected override void Stop()
    {
        messagingClient.Unsubscribe<ResourceUpdateMessage>(Count);
        foreach (var builder in _trackedPlaceBuilders) builder.OnPlaced -= LookAgain;
    }

    /// <summary>
    /// For planks the search is given the amount still missing; for other currencies the first
    /// source with something to take is enough.
    /// </summary>
    protected override SceneObject? GetFocusTransform() =>
        IsForPlanks ? provisions.FindPlanks(MaxProgress - Progress) : _sources.First;

    private void TryAutoComplete()
    {
        if (IsCompleted) return;
        // Being placed is not enough: with level 2 required, a building at level 1 leaves the
        // wallet to decide.
        var isBuilt = Objective.BuildPlacementID != "" && saveService.Load<PlaceBuilder.SaveData>(Objective.BuildPlacementID) is { IsPlaced: true } place
            && place.Level >= Objective.RequiredLevel;
        // With a count of 10, a wallet of 14 gives 10 and one of 4 gives 4.
        SetProgress(isBuilt ? Objective.Count : Math.Clamp(ToInt(resourcesService.GetCount(Objective.Currency.CurrencyType)), 0, Objective.Count));
    }

    private void LookAgain(object sender, PlaceBuilderEventArgs args) => TryAutoComplete();

    private void Count(ResourceUpdateMessage message)
    {
        if (IsCompleted || message.ResourceType != Objective.Currency.CurrencyType || message.ChangeAmount < 0) return;
        // At 8 of 10, a gain of 5 would make 13 and is cut to 10. Losses were turned away above,
        // so spending takes nothing off here.
        SetProgress(Math.Min(Plus(ToInt(message.ChangeAmount)), Objective.Count));
    }
}
