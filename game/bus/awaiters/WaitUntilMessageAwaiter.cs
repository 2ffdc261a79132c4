/*
 * Turns a message into a routine's wait: the handler raises a flag that the loop checks at each
 * end of frame.
 */
namespace Quenta.Messaging.Awaiters;

internal sealed class WaitUntilMessageAwaiter(IMessagingClient messagingClient) : IWaitUntilMessageAwaiter
{
    public IEnumerator<Wait> WaitForMessage<T>(Func<T, bool>? filter = null)
    {
        var isHeard = false;
        messagingClient.Subscribe<T>(Hear, SubscriptionType.Permanent); // a change of scene must not make it wait for ever
        try
        {
            while (!isHeard) yield return Wait.EndOfFrame;
        }
        finally { messagingClient.Unsubscribe<T>(Hear); }

        // Once true it stays true, even if a later message fails the filter.
        void Hear(T message) => isHeard |= filter == null || filter(message);
    }
}
