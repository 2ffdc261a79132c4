using Engine;

/// <summary>
/// Measures one benchmark after the other. Garbage and draw calls are the same on every machine, so they decide the exit code, and so
/// does what the processor has to do for a frame or a picture, compared with another one. Milliseconds never do: other programs take their share.
/// </summary>
public static class BenchCommand
{
    public static int Run(IGame game, string[] names)
    {
        foreach (var name in names)
            if (!AllNames(game).Contains(name))
                throw new StartException($"There is no benchmark \"{name}\". These exist: {string.Join(", ", AllNames(game))}.");
        var haveAllPassed = RunFrames(new(game.Benchmarks.Where(one => IsWanted(one.Name))));
        PictureBenchmark[] pictures = [.. game.PictureBenchmarks.Where(one => IsWanted(one.Name))];
        if (pictures.Length > 0) haveAllPassed &= PictureBench.Run(game, pictures);
        return haveAllPassed ? 0 : 1;

        bool IsWanted(string name) => names.Length == 0 || names.Contains(name);
    }

    private static IEnumerable<string> AllNames(IGame game) =>
        [.. game.Benchmarks.Select(static one => one.Name), .. game.PictureBenchmarks.Select(static one => one.Name)];

    /// <param name="waiting">A queue, so that the game of each is forgotten after its turn.</param>
    private static bool RunFrames(Queue<Benchmark> waiting)
    {
        if (waiting.Count == 0) return true;
        Console.WriteLine(Columns("milliseconds", ["mean", "median", "worst", "goal"], ["bytes a frame", "frames storing", "clean from", "draw calls"]));
        var haveAllPassed = true;
        while (waiting.TryDequeue(out var one))
        {
            var result = new Measurement(one);
            Console.WriteLine(Row(one, result));
            haveAllPassed &= !result.LeavesGarbage && !result.DrawsTooMuch && !(one.Against != null && result.IsTooSlow);
        }
        return haveAllPassed;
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
        if (result.IsTooSlow) yield return "too slow";
        if (result.DrawsTooMuch) yield return "too many calls";
        if (result.LeavesGarbage) yield return "leaves garbage";
        if (one.Makes != null) yield return $"(makes {one.Makes})";
    }
}
