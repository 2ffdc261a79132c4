/*
 * Sets the offer triggers going and ties them to one save record, one availability checker and one
 * queue. Initialize loads the record and hands it all to the triggers in a shared context.
 * Whenever an offer has fired, OnFired stores the weights and tells each trigger, so that a
 * periodic one can start its wait anew.
 */
namespace GameCore.Gameplay.Advertisement;

internal sealed class RvOfferPopupScheduler(
    RvOfferPopupSchedulerConfig config,
    ISaveService saveService,
    IMessagingClient messagingClient,
    ITaskService taskService,
    IOfferService offerService,
    IPopupLifecycleService lifecycleService,
    UserTimeTracker userTimeTracker,
    World world,
    QuietMoment? quiet = null)
    : IRvOfferPopupScheduler
{
    private readonly RvOfferPopupQueue _queue = new(messagingClient);
    private RvOfferPopupSchedulerSaveData? _saveData;

    public void Initialize()
    {
        _saveData = saveService.Load<RvOfferPopupSchedulerSaveData>(RvOfferPopupSchedulerSaveData.SaveKey);
        // Gives entries not yet in the record their starting weight before a trigger can pick.
        foreach (var entry in config.Entries) _saveData.Know(entry);
        var checker = new CompositeRvOfferAvailabilityChecker(new(taskService, offerService, lifecycleService));
        var context = new RvOfferTriggerContext(config, _saveData, checker, _queue, OnFired, messagingClient, taskService, userTimeTracker, world, quiet);
        foreach (var trigger in config.Triggers) trigger.Initialize(context);
        world.Scenes.Unloaded += OnSceneEnded;
    }

    public void Dispose()
    {
        // Still null before Initialize, when the triggers have no context to dispose with.
        if (_saveData == null) return;
        world.Scenes.Unloaded -= OnSceneEnded;
        foreach (var trigger in config.Triggers) trigger.Dispose();
    }

    /// <summary>Its windows have gone with it.</summary>
    private void OnSceneEnded(Scene scene) => _queue.Clear();

    private void OnFired(RvOfferPopupEntry entry)
    {
        // Picking lowered the weights only in memory; here they are stored.
        saveService.Save(RvOfferPopupSchedulerSaveData.SaveKey, _saveData!);
        foreach (var trigger in config.Triggers) trigger.OnAnyPopupFired();
    }
}
