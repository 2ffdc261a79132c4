namespace Quenta.Messaging.Interfaces;

/// <summary>Keeps handlers by the exact type of their message.</summary>
internal interface IMessagingService
{
    void Publish<T>(T message);

    void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType);

    void Unsubscribe<T>(Action<T> subscription);
}
