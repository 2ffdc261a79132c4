using System.Diagnostics;
using Engine;

/// <summary>
/// Measures one benchmark after the other. Garbage and draw calls are the same on every machine, so they decide the exit code.
/// Milliseconds never do, and mean something only while nothing else runs.
/// </summary>
public static class BenchCommand
{
    public static int Run(IGame game, string[] names)
    {
        Benchmark[] all = [.. game.Benchmarks];
        foreach (var name in names)
            if (!all.Any(one => one.Name == name))
                throw new StartException($"There is no benchmark \"{name}\". These exist: {string.Join(", ", all.Select(one => one.Name))}.");
        Console.WriteLine($"{"milliseconds",-28}{"mean",10}{"median",10}{"worst",10}{"goal",10}{"bytes a frame",16}{"garbage in",14}{"draw calls",14}");
        var haveAllPassed = true;
        foreach (var one in all)
            if (names.Length == 0 || names.Contains(one.Name)) haveAllPassed &= Measure(one);
        return haveAllPassed ? 0 : 1;
    }

    /// <summary>Tells whether it kept its limits of garbage and calls.</summary>
    private static bool Measure(Benchmark one)
    {
        var (frame, bare, rounds) = (one.Prepare(), one.Bare?.Invoke(), one.Rounds);
        WarmUp(frame, rounds);
        if (bare != null) WarmUp(bare, rounds);
        GC.Collect(); // now, as one in the middle would charge a frame with bytes that it has not taken
        GC.WaitForPendingFinalizers();
        var (times, bareTimes) = (new double[rounds], new double[rounds]);
        var (mostCalls, allocated, littering) = (0, 0L, 0);
        for (var i = 0; i < rounds; i++) // in turns, so that whatever else happens on the machine meets both
        {
            FrameMarks.Log.FrameBegins();
            var (stores, before) = (one.Stores?.Invoke(), GC.GetAllocatedBytesForCurrentThread());
            times[i] = Time(frame);
            var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            allocated += bytes;
            if (bytes > 0 && stores == one.Stores?.Invoke())
            {
                littering++;
                FrameMarks.Log.FrameLeftGarbage();
            }
            if (bare != null) bareTimes[i] = Time(bare);
            mostCalls = Math.Max(mostCalls, one.DrawCalls?.Last() ?? 0);
        }
        var mean = times.Average();
        Array.Sort(times);
        Array.Sort(bareTimes);
        var (median, goal) = (times[rounds / 2], bare == null ? one.Goal : one.Goal * bareTimes[rounds / 2]);
        var calls = one.DrawCalls is var (_, most) ? $"{mostCalls} of {most}" : "";
        var (litters, drawsTooMuch) = (littering > 0 && one.Makes == null, mostCalls > one.DrawCalls?.Goal);
        var garbage = litters ? "  leaves garbage" : one.Makes != null ? $"  (makes {one.Makes})" : "";
        var verdict = (median > goal ? "  too slow" : "") + (drawsTooMuch ? "  too many calls" : "") + garbage;
        Console.WriteLine(
            $"{one.Name,-28}{mean,10:0.000}{median,10:0.000}{times[^1],10:0.000}{goal,10:0.000}"
            + $"{allocated / (double)rounds,16:0.#}{$"{littering} of {rounds}",14}{calls,14}{verdict}".TrimEnd());
        return !litters && !drawsTooMuch;
    }

    /// <summary>What runs often is compiled again and again, better each time. That happens in the background and takes its time.</summary>
    private static void WarmUp(Action frame, int rounds)
    {
        for (var round = 0; round < 12; round++)
        {
            for (var i = 0; i <= rounds / 20; i++) frame();
            Thread.Sleep(120);
        }
    }

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
