/*
 * Adds each gain reported by ResourceUpdateMessage to a sum that is saved under the objective's
 * id. SourceMode decides when listening begins: with AnySource in Initialize, by a permanent
 * subscription, otherwise in Start, by a disposable one. The saved sum is loaded before either, so
 * the first message adds to it and not to zero.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Adds up what comes in of one currency, from the start of the mission on. The sum outlives scenes.</summary>
internal sealed class CollectResourceTaskTarget(IMessagingClient messagingClient, IPlayer player) : TaskTarget<CollectResourceObjective>
{
    private ResourceSources _sources = null!;
    private Earnings _earnings = null!;

    public override bool IsPossible => _sources.Exist;

    private bool IsAnywhere => Objective.SourceMode == CollectSourceMode.AnySource;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        StartAt(TaskService.LoadObjectiveProgress(Objective.UniqueID));
        _sources = new(World, Objective.Currency.CurrencyType);
        _earnings = new(World, player.CameraTarget, (player as IItemHolderOwner)?.ItemHolder, Objective.Currency.CurrencyType);
        if (IsAnywhere) messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Permanent);
    }

    public override void StopTracking()
    {
        // With AnySource the subscription dates from Initialize, so it is ended here directly.
        if (IsAnywhere) Stop();
        else base.StopTracking();
    }

    protected override void Start()
    {
        if (!IsAnywhere) messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
    }

    protected override void Stop() => messagingClient.Unsubscribe<ResourceUpdateMessage>(Count);

    /// <summary>Where it is earned, or else where some of it lies.</summary>
    protected override SceneObject? GetFocusTransform() => _earnings.FindWork(MaxProgress - Progress) ?? _sources.First;

    private void Count(ResourceUpdateMessage message)
    {
        if (message.ResourceType != Objective.Currency.CurrencyType || message.ChangeAmount < 0) return;
        // From 30, a gain of 20 makes 50, while a loss of 10 was turned away above. The sum is
        // saved before anyone hears of it.
        StartAt(Plus(ToInt(message.ChangeAmount)));
        TaskService.SaveObjectiveProgress(Objective.UniqueID, Progress);
        InvokeOnProgressChanged(this, Progress);
    }
}
