/*
 * Keeps the shop's activities as a set and tells of each real change twice: first by event, then
 * by a message with the new count. A call that leaves the set as it was tells nobody. Clear sends
 * the count alone, without ActivityUnregistered for what it drops.
 */
namespace GameCore.UI.Shop.Activities;

internal sealed class ShopActivitiesRegistry(IMessagingClient messagingClient) : IShopActivitiesRegistry
{
    /// <summary>
    /// Compared by reference, so two activities that are equal by value still count as two.
    /// </summary>
    private readonly HashSet<IShopActivity> _activities = new(ReferenceEqualityComparer.Instance);

    public IReadOnlyCollection<IShopActivity> Activities => _activities;

    public event Action<IShopActivity>? ActivityRegistered, ActivityUnregistered;

    public bool Register(IShopActivity activity)
    {
        if (!_activities.Add(activity)) return false;
        ActivityRegistered?.Invoke(activity);
        PublishCount();
        return true;
    }

    public bool Unregister(IShopActivity activity)
    {
        if (!_activities.Remove(activity)) return false;
        ActivityUnregistered?.Invoke(activity);
        PublishCount();
        return true;
    }

    public bool Contains(IShopActivity activity) => _activities.Contains(activity);

    public void Clear()
    {
        if (_activities.Count == 0) return;
        _activities.Clear();
        PublishCount();
    }

    public int GetCount() => _activities.Count;

    private void PublishCount() => messagingClient.Publish(new ShopActivitiesCountChanged(_activities.Count));
}
