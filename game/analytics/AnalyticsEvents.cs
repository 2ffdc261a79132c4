namespace FableroSpace;

/// <summary>The one place through which the game reports what happens in it. Without a program around it, as in a test, nobody listens.</summary>
internal sealed class AnalyticsEvents(
    World? world = null,
    FableroManager? analytics = null,
    FableroIAPManager? purchases = null,
    IPublisherAnalytics? publisher = null)
{
    /// <summary>The first scene is on its way.</summary>
    public void SendGameLoadTimeEvent() => analytics?.LogGameLoadTime();

    public void SendStartTask(int taskNumber, string context)
    {
        analytics?.LevelStart(taskNumber, context);
        publisher?.ProgressionStart(taskNumber);
    }

    public void SendCompleteTask(int taskNumber, string context)
    {
        analytics?.LevelComplete(taskNumber, context);
        publisher?.ProgressionComplete(taskNumber);
    }

    /// <summary>What the player chose on an offer.</summary>
    public void SendRVPopupEvent(string identifier, string choicePicked)
    {
        var playtime = (int)Math.Round(world?.Clock.RunTime ?? 0);
        analytics?.SendAdEvent(FableroManager.RewardStart, identifier, choicePicked, batchMode: true);
        publisher?.CustomEvent("rv_popup", new() { ["playtime_total"] = playtime, ["rv_id"] = identifier, ["choice_picked"] = choicePicked });
    }

    /// <param name="valid">What the caller thinks of it. The report goes by the store's word and the receipt alone.</param>
    public void SendIAPPurchaseEvent(ReportedPurchase purchase, bool valid) => purchases?.SendIAP(purchase);
}
