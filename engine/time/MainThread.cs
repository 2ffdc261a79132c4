using System.Collections.Concurrent;

namespace Engine;

/// <summary>The way back for awaited work: it goes on with the routines of the next frame, on the thread of the game.</summary>
public sealed class MainThread(Log log) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _waiting = new();

    public override void Post(SendOrPostCallback call, object? state) => _waiting.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state) => throw new NotSupportedException("Nothing may wait for the main thread.");

    internal void Run()
    {
        for (var count = _waiting.Count; count > 0 && _waiting.TryDequeue(out var one); count--)
        {
            try { one.Call(one.State); }
            catch (Exception error) { log.Error("[MainThread]", error); }
        }
    }
}
