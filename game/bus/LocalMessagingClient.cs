namespace Quenta.Messaging;

/// <summary>The client of everything in one scene.</summary>
internal sealed class LocalMessagingClient(MessagingCoordinator coordinator, Scene scene) : IMessagingClient
{
    private LocalMessagingService? _service;

    /// <summary>Until this or the first subscription nobody hears what the scene publishes.</summary>
    public void Initialize() => _service ??= coordinator.RegisterLocal(scene);

    public void Publish<T>(T message, MessagingRoute route) => coordinator.HandleMessage(message, route, _service);

    public void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType)
    {
        Initialize();
        _service!.Subscribe(subscription, subscriptionType);
    }

    public void Unsubscribe<T>(Action<T> subscription) => _service?.Unsubscribe(subscription);
}
