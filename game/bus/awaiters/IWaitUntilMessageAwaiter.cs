namespace Quenta.Messaging.Awaiters;

/// <summary>Lets a routine wait for a message.</summary>
internal interface IWaitUntilMessageAwaiter
{
    /// <summary>Listens from its first step on, and ends in the frame of the first message that passes the filter.</summary>
    IEnumerator<Wait> WaitForMessage<T>(Func<T, bool>? filter = null);

    /// <summary>Only a message from this very sender counts.</summary>
    IEnumerator<Wait> WaitForMessage<T>(object source) where T : IMessageWithSender => WaitForMessage<T>(message => message.Sender == source);
}
