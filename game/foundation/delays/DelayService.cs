/*
 * Starts delays and keeps each under a fresh id until it completes, is stopped or the scene
 * unloads. Initialize hooks that unloading and Dispose unhooks it. Stopping takes the entry out
 * before the delay ends.
 */
namespace Kestrum.Modules.Delays;

internal sealed class DelayService(Container container, World world) : IDelayService, IDisposable
{
    private readonly Dictionary<Guid, IDelay> _delays = [];

    public void Initialize() => world.Scenes.Unloaded += Forget;

    public void Dispose() => world.Scenes.Unloaded -= Forget;

    public Guid Do<T>(float time, Action? onEnd = null, Action? onStop = null) where T : class, IDelay
    {
        var id = Guid.NewGuid();
        var delay = container.Make<T>();
        delay.Init(time, End, onStop);
        // Entered before Start, so that a delay which completes at once can still remove itself.
        _delays.Add(id, delay);
        delay.Start();
        return id;

        void End()
        {
            // A delay that is not complete yet keeps its entry, and its id can still stop it.
            if (delay.IsComplete) _delays.Remove(id);
            onEnd?.Invoke();
        }
    }

    public void Stop(Guid id, bool complete = false)
    {
        if (_delays.Remove(id, out var delay)) End(delay, complete);
        else world.Log.Error($"You trying to stop non-existent delay {id}");
    }

    public void StopAll(bool complete = false)
    {
        IDelay[] all = [.. _delays.Values]; // what they do may start others
        _delays.Clear();
        foreach (var delay in all) End(delay, complete);
    }

    public float RemainingTime(Guid id) => _delays.TryGetValue(id, out var delay) ? MathF.Max(0, delay.RemainingTime) : 0;

    private static void End(IDelay delay, bool complete)
    {
        if (complete) delay.Complete();
        else delay.Stop();
    }

    /// <summary>
    /// Drops the entries without calling Stop or Complete on them.
    /// </summary>
    private void Forget(Scene scene) => _delays.Clear();
}
