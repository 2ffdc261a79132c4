using System.Diagnostics;
using Engine;

/// <summary>Measures one benchmark after the other. Nothing else should run on the machine meanwhile.</summary>
public static class BenchCommand
{
    private const int Warmup = 600, Frames = 1200;

    public static int Run(IGame game, string[] names)
    {
        Benchmark[] all = [.. game.Benchmarks];
        foreach (var name in names)
            if (!all.Any(one => one.Name == name)) throw new StartException($"There is no benchmark \"{name}\". These exist: {string.Join(", ", all.Select(one => one.Name))}.");
        Console.WriteLine($"{"",-28}{"mean",10}{"median",10}{"worst",10}{"goal",10}{"bytes a frame",16}");
        foreach (var one in all)
            if (names.Length == 0 || names.Contains(one.Name)) Measure(one);
        return 0;
    }

    private static void Measure(Benchmark one)
    {
        var frame = one.Prepare();
        for (var i = 0; i < Warmup; i++) frame();
        GC.Collect();
        var times = new double[Frames];
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        var mean = times.Average();
        Array.Sort(times);
        Console.WriteLine($"{one.Name,-28}{mean,10:0.000}{times[Frames / 2],10:0.000}{times[^1],10:0.000}{one.Milliseconds,10:0.000}{allocated / (double)Frames,16:0.#}{(mean > one.Milliseconds ? "  too slow" : "")}");
    }
}
