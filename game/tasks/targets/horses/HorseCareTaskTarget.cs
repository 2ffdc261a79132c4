namespace GameCore.Gameplay.Tasks;

/// <summary>Counts what is told of horses, and leads to the area in which one sees to it.</summary>
internal abstract class HorseCareTaskTarget<TObjective, TMessage>(IMessagingClient messagingClient) : SceneTaskTarget<TObjective, InteractableArea>
    where TObjective : CountedObjective
{
    protected abstract string AreaID { get; }

    protected override bool IsMeant(InteractableArea area) => area.UniqueID == AreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override void Start() => messagingClient.Subscribe<TMessage>(Count, SubscriptionType.Disposable);

    protected override void Stop() => messagingClient.Unsubscribe<TMessage>(Count);

    protected virtual void Count(TMessage message) => AddProgress();
}
