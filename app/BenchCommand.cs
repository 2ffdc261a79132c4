using Engine;

/// <summary>
/// Measures one benchmark after the other. Garbage and draw calls are the same on every machine, so they decide the exit code.
/// Milliseconds never do, and mean something only while nothing else runs.
/// </summary>
public static class BenchCommand
{
    public static int Run(IGame game, string[] names)
    {
        var waiting = Choose(game, names); // a queue, so that the game of each is forgotten after its turn
        Console.WriteLine(Columns("milliseconds", ["mean", "median", "worst", "goal"], ["bytes a frame", "frames storing", "clean from", "draw calls"]));
        var haveAllPassed = true;
        while (waiting.TryDequeue(out var one))
        {
            var result = new Measurement(one);
            Console.WriteLine(Row(one, result));
            haveAllPassed &= !result.LeavesGarbage && !result.DrawsTooMuch;
        }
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

    private static string Row(Benchmark one, Measurement result)
    {
        double[] times = [result.Mean, result.Median, result.Worst, result.Goal];
        var watch = result.Garbage;
        var storing = watch is { StoringFrames: > 0 } ? $"{100.0 * watch.StoringFrames / watch.Frames:0.0} %" : "";
        var clean = watch == null ? "" : watch.IsClean ? $"minute {watch.CleanFrom / GarbageWatch.FramesAMinute + 1}" : "never";
        var calls = one.DrawCalls is var (_, most) ? $"{result.MostCalls} of {most}" : "";
        var figures = Columns(one.Name, times.Select(static time => $"{time:0.000}"), [$"{result.BytesAFrame:0.#}", storing, clean, calls]);
        return $"{figures}  {string.Join("  ", Remarks(one, result))}".TrimEnd();
    }

    private static string Columns(string name, IEnumerable<string> times, IEnumerable<string> counts) =>
        $"{name,-30}{string.Concat(times.Select(static time => $"{time,10}"))}{string.Concat(counts.Select(static count => $"{count,16}"))}";

    private static IEnumerable<string> Remarks(Benchmark one, Measurement result)
    {
        if (result.Median > result.Goal) yield return "too slow";
        if (result.DrawsTooMuch) yield return "too many calls";
        if (result.LeavesGarbage) yield return "leaves garbage";
        if (one.Makes != null) yield return $"(makes {one.Makes})";
    }
}
