namespace GameCore.Gameplay.Tasks;

/// <summary>Counts meals: each makes some horse more experienced.</summary>
public sealed class FeedHorseTaskTarget(IMessagingClient messagingClient) : TaskTarget<FeedHorseObjective>
{
    private List<InteractableArea> _feedInteractableAreas = [];

    public override int MaxProgress => Objective.Amount;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _feedInteractableAreas = FindInScene<InteractableArea>(area => area.UniqueID == Objective.FeedInteractableAreaID);
    }

    protected override void Start() => messagingClient.Subscribe<ExperienceChangedMessage>(Count, SubscriptionType.Disposable);

    protected override void Stop() => messagingClient.Unsubscribe<ExperienceChangedMessage>(Count);

    protected override SceneObject? GetFocusTransform() => FirstActive(_feedInteractableAreas, static area => area.IsInteractionEnabled);

    private void Count(ExperienceChangedMessage message) => AddProgress();
}
