namespace Kestrum.Modules.TimersService;

/// <summary>Keeps something from happening too often. It is asked, and set again by hand.</summary>
internal sealed class ManualUnscaledTimer(Clock clock, float tickSeconds = 0.5f)
{
    private double _nextTime;

    public bool IsPassed => clock.RealTime >= _nextTime;

    /// <summary>It may happen at once.</summary>
    public void Reset() => _nextTime = clock.RealTime;

    /// <summary>It has happened.</summary>
    public void Tick() => _nextTime = clock.RealTime + tickSeconds;
}
