namespace Quenta.Messaging.Interfaces;

/// <summary>
/// How everything in the game speaks to everything else. A message reaches the handlers of its exact type at once, inside
/// the call; an error in one of them comes back to the publisher.
/// </summary>
public interface IMessagingClient
{
    void Initialize();

    void Publish<T>(T message, MessagingRoute route = MessagingRoute.SenderAndAllLocals);

    /// <summary>A method of an object counts once, however often it subscribes.</summary>
    void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType);

    void Unsubscribe<T>(Action<T> subscription);
}
