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
    World World,
    QuietMoment? Quiet)
{
    public IReadOnlyList<RvOfferPopupEntry> Entries => Config.Entries;

    /// <summary>Past the queue, and without waiting for an answer, but not into the middle of something.</summary>
    public void Fire(RvOfferPopupEntry entry)
    {
        if (Quiet == null) FireNow(entry);
        else World.Routines.Start(Quiet.Await(() => FireNow(entry)));
    }

    /// <summary>One after the other, each when the one before has been answered, and likewise not into the middle of something.</summary>
    public void ShowInTurn(IReadOnlyList<RvOfferPopupEntry> entries)
    {
        if (Quiet == null) Queue.Show(entries, OnFired);
        else World.Routines.Start(Quiet.Await(() => Queue.Show([.. entries.Where(Checker.IsAvailable)], OnFired)));
    }

    /// <summary>It may have been taken or withdrawn while it waited.</summary>
    private void FireNow(RvOfferPopupEntry entry)
    {
        if (!Checker.IsAvailable(entry)) return;
        MessagingClient.Publish(new ShowRvOfferMessage(entry.WindowType, RvOfferPopupEntry.BuildContainer()));
        OnFired(entry);
    }
}
