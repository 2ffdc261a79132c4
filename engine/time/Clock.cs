namespace Engine;

/// <summary>All times of a game. No frame time ever contains a pause, and everything can be set by a test.</summary>
public sealed class Clock
{
    private const int MostFixedSteps = 5;

    private double _unspent; // scaled time that no physics step has covered yet
    private DateTime? _start;
    private TimeSpan _shift;
    private double _earlierGames;

    public const float FixedDelta = 0.02f;

    /// <summary>How fast game time runs; 0 stops it.</summary>
    public float Scale { get; set; } = 1;

    public float Delta { get; private set; }
    public float RealDelta { get; private set; }
    public double Time { get; private set; }
    public double RealTime { get; private set; }
    public double FixedTime { get; private set; }
    public long FrameNumber { get; private set; }

    /// <summary>Real time of the whole program, which a restart does not set back.</summary>
    public double RunTime => _earlierGames + RealTime;

    /// <summary>The machine's clock, or one that started at a given moment and runs with the frames.</summary>
    public DateTime UtcNow => (_start?.AddSeconds(RealTime) ?? DateTime.UtcNow) + _shift;

    public void StartAt(DateTime utc)
    {
        _start = utc.AddSeconds(-RealTime);
        _shift = default;
    }

    public void Shift(TimeSpan by) => _shift += by;

    /// <summary>The clock of the next game: everything from zero, but the same time of day.</summary>
    public Clock Next() => new() { _start = _start?.AddSeconds(RealTime), _shift = _shift, _earlierGames = RunTime };

    internal void Advance(float seconds)
    {
        RealDelta = seconds;
        Delta = seconds * Scale;
        RealTime += RealDelta;
        Time += Delta;
        _unspent += Delta;
        FrameNumber++;
    }

    internal int TakeFixedSteps()
    {
        var steps = (int)((_unspent + 1e-9) / FixedDelta);
        _unspent -= (double)steps * FixedDelta;
        return Math.Min(steps, MostFixedSteps);
    }

    internal void AdvanceFixed() => FixedTime += FixedDelta;
}
