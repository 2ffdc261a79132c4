/*
 * Turns two phases of the world's frame into TickData and FixedTickData messages, and sums the
 * scaled frame deltas into the game's time. The chosen speed and the pause are kept apart and meet
 * in TimeSpeed, which scales both deltas and is handed to the tweens. Dispose ends both
 * subscriptions.
 */
namespace Kestrum.Modules.Core.TickService;

internal sealed class TickService : ITickService, IDisposable
{
    private readonly World _world;
    private readonly IMessagingClient _messagingClient;
    private readonly IDisposable _frames, _steps;
    /// <summary>
    /// A double, so that small deltas still count when the sum is large; Time narrows it only on
    /// reading.
    /// </summary>
    private double _time;
    private float _timeSpeed = 1;

    public TickService(World world, IMessagingClient messagingClient)
    {
        _world = world;
        _messagingClient = messagingClient;
        _frames = world.Frame.On(Phase.Steps, Tick);
        _steps = world.Frame.On(Phase.Overlaps, FixedTick);
    }

    public event Action<float>? OnTimeSpeedChange;

    public float Time => (float)_time;
    public float TimeReal => (float)_world.Clock.RealTime;
    public float TimeSpeed => IsPaused ? 0 : _timeSpeed;
    public bool IsPaused { get; private set; }

    public void SetTimeSpeed(float speed)
    {
        // During a pause this is only remembered: TimeSpeed stays 0 until Unpause.
        _timeSpeed = speed;
        ApplySpeed();
    }

    public void ResetTimeSpeed() => SetTimeSpeed(1);

    public void Pause()
    {
        IsPaused = true;
        ApplySpeed();
    }

    public void Unpause()
    {
        IsPaused = false;
        ApplySpeed();
    }

    public void Dispose()
    {
        _frames.Dispose();
        _steps.Dispose();
    }

    private void ApplySpeed()
    {
        _world.Tweens.Speed = TimeSpeed;
        OnTimeSpeedChange?.Invoke(TimeSpeed);
    }

    private void Tick()
    {
        var delta = _world.Clock.Delta * TimeSpeed;
        _messagingClient.Publish(new TickData(delta, _world.Clock.RealDelta));
        _time += delta; // afterwards: whoever hears of a frame still reads the time of the last one
    }

    private void FixedTick()
    {
        var clock = _world.Clock;
        // Speed scales the delta, not the number of steps: at 0.5 each step reports half of
        // FixedDelta, and in a pause 0.
        _messagingClient.Publish(new FixedTickData(Clock.FixedDelta * TimeSpeed, (float)clock.FixedTime));
    }
}
