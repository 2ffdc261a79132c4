namespace Quenta.Messaging.Interfaces;

/// <summary>Somebody whose subscriptions are switched on and off together.</summary>
internal interface IMessageSubscriber : IDisposable
{
    void Subscribe();

    void Unsubscribe();
}
