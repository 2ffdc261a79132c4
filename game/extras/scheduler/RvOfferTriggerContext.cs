namespace GameCore.Gameplay.Advertisement;

/// <summary>What the triggers of one scheduler share.</summary>
/// <param name="OnFired">Stores the weights, and tells all triggers that an offer has come.</param>
public sealed record RvOfferTriggerContext(
    RvOfferPopupSchedulerConfig Config,
    RvOfferPopupSchedulerSaveData SaveData,
    IRvOfferAvailabilityChecker Checker,
    RvOfferPopupQueue Queue,
    Action<RvOfferPopupEntry> OnFired,
    IMessagingClient MessagingClient,
    ITaskService TaskService,
    UserTimeTracker UserTimeTracker,
    World World)
{
    public IReadOnlyList<RvOfferPopupEntry> Entries => Config.Entries;

    /// <summary>Past the queue, and without waiting for an answer.</summary>
    public void Fire(RvOfferPopupEntry entry)
    {
        MessagingClient.Publish(new ShowRvOfferMessage(entry.WindowType, RvOfferPopupEntry.BuildContainer()));
        OnFired(entry);
    }
}
