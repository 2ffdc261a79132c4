namespace Quenta.Messaging.Awaiters;

public sealed class ThreadBlockMessageAwaiter(World world, IMessagingClient messagingClient) : IThreadBlockMessageAwaiter
{
    public void BlockWaitForMessage<T>(Func<T, bool>? filter = null)
    {
        if (SynchronizationContext.Current == world.Routines.MainThread) throw new InvalidOperationException("The main thread would wait for itself.");
        var heard = new ManualResetEventSlim();
        world.Frame.Post(() => messagingClient.Subscribe<T>(Hear, SubscriptionType.Permanent)); // the bus belongs to the main thread
        heard.Wait();

        void Hear(T message)
        {
            if (filter != null && !filter(message)) return;
            messagingClient.Unsubscribe<T>(Hear);
            heard.Set();
        }
    }
}
