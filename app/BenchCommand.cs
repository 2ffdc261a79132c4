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
        {
            if (names.Length > 0 && !names.Contains(one.Name)) continue;
            var result = new Measurement(one);
            Console.WriteLine(Row(one, result));
            haveAllPassed &= !result.LeavesGarbage && !result.DrawsTooMuch;
        }
        return haveAllPassed ? 0 : 1;
    }

    private static string Row(Benchmark one, Measurement result)
    {
        var times = $"{result.Mean,10:0.000}{result.Median,10:0.000}{result.Worst,10:0.000}{result.Goal,10:0.000}";
        var littering = $"{result.LitteringFrames} of {one.Rounds}";
        var calls = one.DrawCalls is var (_, most) ? $"{result.MostCalls} of {most}" : "";
        return $"{one.Name,-28}{times}{result.BytesAFrame,16:0.#}{littering,14}{calls,14}  {string.Join("  ", Remarks(one, result))}".TrimEnd();
    }

    private static IEnumerable<string> Remarks(Benchmark one, Measurement result)
    {
        if (result.Median > result.Goal) yield return "too slow";
        if (result.DrawsTooMuch) yield return "too many calls";
        if (result.LeavesGarbage) yield return "leaves garbage";
        if (one.Makes != null) yield return $"(makes {one.Makes})";
    }
}
