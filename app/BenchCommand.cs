using System.Diagnostics;
using Engine;

/// <summary>
/// Measures one benchmark after the other. Garbage and draw calls do not depend on the machine, so they decide the exit code.
/// Milliseconds never do, and mean something only while nothing else runs.
/// </summary>
public sealed class BenchCommand
{
    private const int WarmUps = 12;

    private readonly Benchmark _benchmark;
    private readonly Action _frame;
    private readonly Action? _bare;
    private int _mostCalls;

    private BenchCommand(Benchmark benchmark) => (_benchmark, _frame, _bare) = (benchmark, benchmark.Prepare(), benchmark.Bare?.Invoke());

    public static int Run(IGame game, string[] names)
    {
        var waiting = Choose(game, names); // a queue, so that the game of each is forgotten after its turn
        Console.WriteLine(Line("milliseconds", "mean", "median", "worst", "goal", "bytes a frame", "frames storing", "clean from", "draw calls"));
        var haveAllPassed = true;
        while (waiting.TryDequeue(out var one)) haveAllPassed &= new BenchCommand(one).Measure();
        return haveAllPassed ? 0 : 1;
    }

    private static Queue<Benchmark> Choose(IGame game, string[] names)
    {
        Benchmark[] all = [.. game.Benchmarks];
        foreach (var name in names)
            if (!all.Any(one => one.Name == name))
                throw new StartException($"There is no benchmark \"{name}\". These exist: {string.Join(", ", all.Select(one => one.Name))}.");
        return new(all.Where(one => names.Length == 0 || names.Contains(one.Name)));
    }

    private static string Line(string name, params string[] cells) =>
        name.PadRight(30) + string.Concat(cells.Select(static (cell, column) => cell.PadLeft(column < 4 ? 10 : 16)));

    /// <summary>Tells whether it kept its limits of garbage and calls.</summary>
    private bool Measure()
    {
        WarmUp();
        var watch = _benchmark.Makes == null ? Watch() : null;
        var (times, goal, bytes) = TakeTimes();
        var (median, litters, drawsTooMuch) = (Median(times), watch is { IsClean: false }, _mostCalls > _benchmark.DrawCalls?.Goal);

        var storing = watch is { StoringFrames: > 0 } ? $"{100.0 * watch.StoringFrames / watch.Frames:0.0} %" : "";
        var clean = watch == null ? "" : litters ? "never" : $"minute {watch.CleanFrom / GarbageWatch.FramesAMinute + 1}";
        var calls = _benchmark.DrawCalls is var (_, most) ? $"{_mostCalls} of {most}" : "";
        double[] milliseconds = [times.Average(), median, times.Max(), goal];
        var line = Line(_benchmark.Name, [.. milliseconds.Select(static time => $"{time:0.000}"), $"{bytes:0.#}", storing, clean, calls]);
        if (median > goal) line += "  too slow";
        if (drawsTooMuch) line += "  too many calls";
        if (litters) line += "  leaves garbage";
        if (_benchmark.Makes is { } made) line += $"  (makes {made})";
        Console.WriteLine(line.TrimEnd());
        return !litters && !drawsTooMuch;
    }

    /// <summary>What runs often is compiled once more, and better. That happens in the background and takes its time.</summary>
    private void WarmUp()
    {
        for (var round = 0; round < Math.Min(WarmUps, _benchmark.Rounds / 3); round++)
        {
            for (var i = 0; i <= _benchmark.Rounds / 20; i++)
            {
                _frame();
                _bare?.Invoke();
            }
            Thread.Sleep(120);
        }
    }

    private GarbageWatch Watch()
    {
        var watch = new GarbageWatch(_frame, _benchmark.Stores);
        while (!watch.IsOver)
        {
            FrameMarks.Log.FrameBegins();
            if (watch.Step() && watch.Frames > GarbageWatch.MostFrames / 2) FrameMarks.Log.FrameLeftGarbage(); // before, it may be growth
            NoteCalls();
        }
        return watch;
    }

    private (double[] Times, double Goal, double BytesAFrame) TakeTimes()
    {
        var rounds = _benchmark.Rounds;
        var (times, bareTimes) = (new double[rounds], new double[rounds]);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < rounds; i++) // in turns, so that whatever else happens on the machine meets both
        {
            times[i] = Time(_frame);
            if (_bare != null) bareTimes[i] = Time(_bare);
            NoteCalls();
        }
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        return (times, _bare == null ? _benchmark.Goal : _benchmark.Goal * Median(bareTimes), bytes / (double)rounds);
    }

    private void NoteCalls() => _mostCalls = Math.Max(_mostCalls, _benchmark.DrawCalls?.Last() ?? 0);

    private static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
