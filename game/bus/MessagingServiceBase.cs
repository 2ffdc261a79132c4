/*
 * Maps each message type to a Topic<T>, made at the first subscription, and hands adding, removing
 * and delivery on to it. The key is the type argument, so a message published as its base type
 * misses handlers of the derived one.
 */
namespace Quenta.Messaging.Services;

/// <summary>Keeps subscriptions and delivers to them. For the main thread only.</summary>
internal abstract class MessagingServiceBase : IMessagingService
{
    private readonly Dictionary<Type, Topic> _topics = [];

    public void Publish<T>(T message)
    {
        // Null messages and types without a topic are dropped silently.
        if (message is not null && _topics.TryGetValue(typeof(T), out var topic)) ((Topic<T>)topic).Publish(message);
    }

    public virtual void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType)
    {
        if (!_topics.TryGetValue(typeof(T), out var topic)) _topics.Add(typeof(T), topic = new Topic<T>());
        ((Topic<T>)topic).Add(subscription, subscriptionType);
    }

    public virtual void Unsubscribe<T>(Action<T> subscription)
    {
        if (_topics.TryGetValue(typeof(T), out var topic)) ((Topic<T>)topic).Remove(subscription);
    }

    public void UnsubscribeAllDisposable()
    {
        foreach (var topic in _topics.Values) topic.RemoveDisposable();
    }
}
