namespace FableroSpace;

/// <summary>Lends the frames, the clock and the window of one game to the reports, which live longer.</summary>
internal sealed class FableroDriver(
    World world,
    FableroManager manager,
    FableroRemoteConfig configuration,
    FableroPing ping,
    FableroDebug debug,
    FableroOfflineManager offline,
    FableroServerManager server)
    : IInitializable, IDisposable
{
    private IDisposable? _frames;
    private Routine _tracking;

    public void Initialize()
    {
        world.Presence.Left += OnLeft;
        world.Presence.Returned += OnReturned;
        world.Log.Thrown += OnThrown;
        _frames = world.Frame.On(Phase.Steps, Step);
        manager.GoOnStarting(world.Scenes.IsInStep);
    }

    public void Dispose()
    {
        world.Presence.Left -= OnLeft;
        world.Presence.Returned -= OnReturned;
        world.Log.Thrown -= OnThrown;
        _frames?.Dispose();
        _tracking.Stop();
    }

    private void Step()
    {
        manager.GoOnStarting(world.Scenes.IsInStep);
        if (!manager.Initialized) return;
        ping.CountFrame(world.Clock.RunTime);
        if (configuration.Document.internals.offline_time_enabled && !_tracking.IsRunning) _tracking = world.Routines.Start(TrackOfflineTime());
    }

    /// <summary>One request at a time, and a second between an answer and the next question.</summary>
    private IEnumerator<Wait> TrackOfflineTime()
    {
        while (true)
        {
            var askedAt = world.Clock.RunTime;
            var serverTime = server.GetServerTime();
            while (!serverTime.IsCompleted) yield return Wait.Frame;
            offline.Track(askedAt, isServerOffline: serverTime.Result == FableroServerManager.NoTime);
            yield return Wait.RealSeconds(1);
        }
    }

    private void OnLeft() => manager.OnLeft(world.Clock.UtcNow);

    private void OnReturned() => manager.OnReturned(world.Clock.UtcNow);

    /// <summary>On whichever thread has met the error, where the scene must not be read.</summary>
    private void OnThrown(Exception error) => world.Frame.Post(() => debug.Report(error, world.Scenes.Current?.Name ?? "", world.Clock.RunTime));
}
