namespace Quenta.Messaging.Awaiters;

/// <summary>Lets another thread stand still until a message comes. The main thread delivers it and may never wait here.</summary>
internal interface IThreadBlockMessageAwaiter
{
    /// <exception cref="OperationCanceledException">The scene or the game has ended before it came.</exception>
    void BlockWaitForMessage<T>(Func<T, bool>? filter = null);

    /// <summary>Only a message from this very sender counts.</summary>
    void BlockWaitForMessage<T>(object source) where T : IMessageWithSender => BlockWaitForMessage<T>(message => message.Sender == source);
}
