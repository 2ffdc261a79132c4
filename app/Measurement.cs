using System.Diagnostics;
using Engine;

/// <summary>One run of a benchmark. Times are milliseconds.</summary>
internal sealed class Measurement
{
    private const int WarmUps = 12, Fraction = 20; // each warm-up plays that part of the rounds
    private static readonly TimeSpan ForTheCompiler = TimeSpan.FromMilliseconds(120);

    private readonly Benchmark _benchmark;
    private readonly double[] _times, _otherTimes;
    private long _bytes;

    public Measurement(Benchmark benchmark)
    {
        _benchmark = benchmark;
        _times = new double[benchmark.Rounds];
        _otherTimes = new double[benchmark.Rounds];
        var frame = benchmark.Prepare();
        var other = benchmark.Against?.Invoke();
        WarmUp(frame);
        if (other != null) WarmUp(other);
        if (benchmark.Makes == null) Garbage = Watch(frame);
        TakeTimes(frame, other);
    }

    public double Mean => _times.Average();
    public double Median => MedianOf(_times);
    public double Worst => _times.Max();
    public double Goal => _benchmark.Against == null ? _benchmark.Goal : _benchmark.Goal * MedianOf(_otherTimes);
    public bool IsTooSlow => Median > Goal;

    public double BytesAFrame => (double)_bytes / _benchmark.Rounds;

    /// <summary>None for a benchmark whose work it is to make things.</summary>
    public GarbageWatch? Garbage { get; }
    public bool LeavesGarbage => Garbage is { IsClean: false };

    public int MostCalls { get; private set; }
    public bool DrawsTooMuch => MostCalls > _benchmark.DrawCalls?.Goal;

    /// <summary>What runs often is compiled again and again, better each time. That happens in the background and takes its time.</summary>
    private void WarmUp(Action frame)
    {
        for (var round = 0; round < Math.Min(WarmUps, _benchmark.Rounds / 3); round++)
        {
            for (var i = 0; i <= _benchmark.Rounds / Fraction; i++) frame();
            Thread.Sleep(ForTheCompiler);
        }
    }

    private GarbageWatch Watch(Action frame)
    {
        var watch = new GarbageWatch(frame, _benchmark.Stores);
        while (!watch.IsOver)
        {
            FrameMarks.Log.FrameBegins();
            if (watch.Step() && watch.Frames > GarbageWatch.MostFrames / 2) FrameMarks.Log.FrameLeftGarbage(); // earlier it may be growth
            NoteCalls();
        }
        return watch;
    }

    private void TakeTimes(Action frame, Action? other)
    {
        GC.Collect(); // now, and not in the middle
        GC.WaitForPendingFinalizers();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < _benchmark.Rounds; i++) // in turns, so that whatever else happens on the machine meets both
        {
            _times[i] = Time(frame);
            if (other != null) _otherTimes[i] = Time(other);
            NoteCalls();
        }
        _bytes = GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private void NoteCalls() => MostCalls = Math.Max(MostCalls, _benchmark.DrawCalls?.Last() ?? 0);

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double MedianOf(double[] times) => times.Order().ElementAt(times.Length / 2);
}
