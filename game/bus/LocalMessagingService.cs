/// <summary>The subscriptions that end with one scene. Permanent ones go to the game's own service.</summary>
internal sealed class LocalMessagingService(MessagingService game) : MessagingServiceBase
{
    public override void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType)
    {
        if (subscriptionType == SubscriptionType.Permanent) game.Subscribe(subscription, subscriptionType);
        else base.Subscribe(subscription, subscriptionType);
    }

    public override void Unsubscribe<T>(Action<T> subscription)
    {
        base.Unsubscribe(subscription);
        game.Unsubscribe(subscription);
    }
}
