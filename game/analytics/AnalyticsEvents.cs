namespace FableroSpace;

/// <summary>The one place through which the game reports what happens in it.</summary>
public sealed class AnalyticsEvents(FableroManager? analytics = null)
{
    /// <summary>The first scene is on its way.</summary>
    public void SendGameLoadTimeEvent() => analytics?.LogGameLoadTime();

    public void SendStartTask(int taskNumber, string context) => analytics?.LevelStart(taskNumber, context);

    public void SendCompleteTask(int taskNumber, string context) => analytics?.LevelComplete(taskNumber, context);

    public void SendIAPPurchaseEvent(ReportedPurchase purchase, bool valid) => analytics?.SendEvent(valid ? "iap" : "invalid_iap", purchase.ProductId);

    /// <summary>What the player chose on an offer.</summary>
    public void SendRVPopupEvent(string identifier, string choicePicked) => analytics?.SendEvent("rew_start", choicePicked, identifier);
}
