/*
 * Blocks a worker thread on an event, which a handler subscribed on the main thread sets at the
 * first message that passes the filter. A scene unload or disposal cancels the token that the
 * waiter holds, and the wait then throws.
 */
namespace Quenta.Messaging.Awaiters;

internal sealed class ThreadBlockMessageAwaiter : IThreadBlockMessageAwaiter, IDisposable
{
    private readonly World _world;
    private readonly IMessagingClient _messagingClient;
    private CancellationTokenSource _scene = new();

    public ThreadBlockMessageAwaiter(World world, IMessagingClient messagingClient)
    {
        _world = world;
        _messagingClient = messagingClient;
        world.Scenes.Unloaded += OnSceneUnload;
    }

    public void BlockWaitForMessage<T>(Func<T, bool>? filter = null)
    {
        if (SynchronizationContext.Current == _world.Routines.MainThread) throw new InvalidOperationException("The main thread would wait for itself.");
        var heard = new ManualResetEventSlim();
        // Taken once per call: an unload swaps the field for a fresh source, so this wait ends
        // with its own scene and later ones start uncancelled.
        var end = _scene.Token;
        _world.Frame.Post(() => _messagingClient.Subscribe<T>(Hear, SubscriptionType.Disposable)); // the bus belongs to the main thread
        heard.Wait(end);

        void Hear(T message)
        {
            if (filter != null && !filter(message)) return;
            _messagingClient.Unsubscribe<T>(Hear);
            heard.Set();
        }
    }

    public void Dispose()
    {
        _world.Scenes.Unloaded -= OnSceneUnload;
        _scene.Cancel();
    }

    /// <summary>The bus has just forgotten those who wait.</summary>
    private void OnSceneUnload(Scene scene) => Interlocked.Exchange(ref _scene, new()).Cancel();
}
