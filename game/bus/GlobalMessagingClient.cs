namespace Quenta.Messaging;

/// <summary>The client of the services that live as long as the game.</summary>
internal sealed class GlobalMessagingClient(MessagingCoordinator coordinator) : IMessagingClient
{
    private MessagingService? _service;

    /// <summary>Until then nobody hears what it publishes.</summary>
    public void Initialize() => _service = coordinator.Global;

    public void Publish<T>(T message, MessagingRoute route) => coordinator.HandleMessage(message, route, _service);

    public void Subscribe<T>(Action<T> subscription, SubscriptionType subscriptionType)
    {
        Initialize();
        _service!.Subscribe(subscription, subscriptionType);
    }

    public void Unsubscribe<T>(Action<T> subscription) => _service?.Unsubscribe(subscription);
}
