using System.Diagnostics;
using Engine;

/// <summary>One run of a benchmark. Times are milliseconds.</summary>
internal sealed class Measurement
{
    private const int WarmUps = 12, Fraction = 20; // each warm-up plays that part of the rounds
    private static readonly TimeSpan ForTheCompiler = TimeSpan.FromMilliseconds(120);

    private readonly Benchmark _benchmark;
    private readonly double[] _times, _bareTimes;
    private long _bytes;

    public Measurement(Benchmark benchmark)
    {
        (_benchmark, _times, _bareTimes) = (benchmark, new double[benchmark.Rounds], new double[benchmark.Rounds]);
        var (frame, bare) = (benchmark.Prepare(), benchmark.Bare?.Invoke());
        WarmUp(frame);
        if (bare != null) WarmUp(bare);
        GC.Collect(); // now, as one in the middle would charge a frame with bytes that it has not taken
        GC.WaitForPendingFinalizers();
        for (var i = 0; i < benchmark.Rounds; i++) // in turns, so that whatever else happens on the machine meets both
        {
            _times[i] = TimeAndWeigh(frame);
            if (bare != null) _bareTimes[i] = Time(bare);
            MostCalls = Math.Max(MostCalls, benchmark.DrawCalls?.Last() ?? 0);
        }
    }

    public double Mean => _times.Average();
    public double Median => MedianOf(_times);
    public double Worst => _times.Max();
    public double Goal => _benchmark.Bare == null ? _benchmark.Goal : _benchmark.Goal * MedianOf(_bareTimes);

    public double BytesAFrame => (double)_bytes / _benchmark.Rounds;

    /// <summary>Those that took memory although they stored nothing.</summary>
    public int LitteringFrames { get; private set; }
    public bool LeavesGarbage => LitteringFrames > 0 && _benchmark.Makes == null;

    public int MostCalls { get; }
    public bool DrawsTooMuch => MostCalls > _benchmark.DrawCalls?.Goal;

    /// <summary>What runs often is compiled again and again, better each time. That happens in the background and takes its time.</summary>
    private void WarmUp(Action frame)
    {
        for (var round = 0; round < WarmUps; round++)
        {
            for (var i = 0; i <= _benchmark.Rounds / Fraction; i++) frame();
            Thread.Sleep(ForTheCompiler);
        }
    }

    private double TimeAndWeigh(Action frame)
    {
        FrameMarks.Log.FrameBegins();
        var (stores, before) = (_benchmark.Stores?.Invoke(), GC.GetAllocatedBytesForCurrentThread());
        var time = Time(frame);
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        _bytes += bytes;
        if (bytes > 0 && stores == _benchmark.Stores?.Invoke())
        {
            LitteringFrames++;
            FrameMarks.Log.FrameLeftGarbage();
        }
        return time;
    }

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double MedianOf(double[] times) => times.Order().ElementAt(times.Length / 2);
}
