/*
 * Shows Target while the shop has activities and hides it when there are none. Injection must come
 * before Initialize, which subscribes to the count and then reads the present one, because
 * activities registered earlier are not announced again.
 */
namespace GameCore.UI.Shop.Activities;

/// <summary>The badge on the shop's button.</summary>
public sealed class UIShopActivitiesVisibilityListener : Component
{
    private IMessagingClient _messagingClient = null!;
    private IShopActivitiesRegistry _shopActivitiesRegistry = null!;
    private bool _isActive;

    /// <summary>Hidden at first.</summary>
    public required NarrativeUnitTween Target { get; init; }

    public void Initialize()
    {
        _messagingClient.Subscribe<ShopActivitiesCountChanged>(Update, SubscriptionType.Disposable);
        Update(new(_shopActivitiesRegistry.GetCount()));
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<ShopActivitiesCountChanged>(Update);

    [Inject]
    private void Construct(IMessagingClient messagingClient, IShopActivitiesRegistry shopActivitiesRegistry)
    {
        _messagingClient = messagingClient;
        _shopActivitiesRegistry = shopActivitiesRegistry;
    }

    private void Update(ShopActivitiesCountChanged message)
    {
        var isShown = message.Count > 0;
        // Only a crossing of zero starts a tween: counts of 1, 2 and 3 give a single Show.
        if (isShown == _isActive) return;
        _isActive = isShown;
        if (isShown) Target.Show();
        else Target.Hide();
    }
}
