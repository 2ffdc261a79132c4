namespace GameCore.Gameplay.Tasks;

/// <summary>Adds up what comes in of one currency, from the start of the mission on. The sum outlives scenes.</summary>
public sealed class CollectResourceTaskTarget(IMessagingClient messagingClient) : TaskTarget<CollectResourceObjective>
{
    private ResourceSources _sources = null!;
    private List<WaitTimeInAreaInteractionBehavior> _work = [];

    public override bool IsPossible => _sources.Exist;

    private bool IsAnywhere => Objective.SourceMode == CollectSourceMode.AnySource;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        StartAt(TaskService.LoadObjectiveProgress(Objective.UniqueID));
        _sources = new(World, Objective.Currency.CurrencyType);
        _work = FindInScene<WaitTimeInAreaInteractionBehavior>(static step => step.InteractableArea.Graphics != null);
        if (IsAnywhere) messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Permanent);
    }

    public override void StopTracking()
    {
        if (IsAnywhere) Stop();
        else base.StopTracking();
    }

    protected override void Start()
    {
        if (!IsAnywhere) messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
    }

    protected override void Stop() => messagingClient.Unsubscribe<ResourceUpdateMessage>(Count);

    /// <summary>Where something lies, or else where a guest waits who would pay.</summary>
    protected override SceneObject? GetFocusTransform() => _sources.First ?? _work.Find(static step => step.IsAlive() && step is { IsWorking: true, Object.IsActive: true })?.InteractableArea.Object;

    private void Count(ResourceUpdateMessage message)
    {
        if (message.ResourceType != Objective.Currency.CurrencyType || message.ChangeAmount < 0) return;
        StartAt(Plus(ToInt(message.ChangeAmount)));
        TaskService.SaveObjectiveProgress(Objective.UniqueID, Progress);
        InvokeOnProgressChanged(this, Progress);
    }
}
