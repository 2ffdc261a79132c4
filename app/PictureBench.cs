using Engine;

/// <summary>
/// Prints how quickly places are drawn where no graphics card helps. It fails when a level of quality takes as much of the processor
/// as the one above: whoever was given the poorer picture would have nothing for it.
/// </summary>
internal static class PictureBench
{
    private const int Milliseconds = 1000;

    public static bool Run(IGame game, IEnumerable<PictureBenchmark> benchmarks)
    {
        using var card = new ProcessorCard(game.Title, WindowShape.Usual, new(MakingCache.SharedFolder, new()));
        var areAllWorthIt = true;
        foreach (var one in benchmarks)
        {
            var levels = new PictureMeasurement(one, card).Levels;
            Print(one.Name, levels);
            for (var i = 1; i < levels.Count; i++)
            {
                if (levels[i].Effort < levels[i - 1].Effort) continue;
                Console.WriteLine($"{levels[i].Quality.Name} is not quicker than {levels[i - 1].Quality.Name}");
                areAllWorthIt = false;
            }
        }
        return areAllWorthIt;
    }

    private static void Print(string name, IReadOnlyList<PictureMeasurement.Level> levels)
    {
        Console.WriteLine();
        Row(name, static level => level.Quality.Name);
        Row("pictures a second", static level => $"{level.Rate:0.0}");
        Row("ms a picture", static level => $"{Milliseconds / level.Rate:0.0}");
        Row("ms of all cores together", static level => $"{Milliseconds * level.Effort:0.0}");
        Row("thousand triangles", static level => $"{level.Triangles / 1000}");
        foreach (var pass in Enum.GetValues<Pass>()) Row($"    {pass}", level => $"{level.Passes[pass]:0.0}");

        void Row(string head, Func<PictureMeasurement.Level, string> cell) =>
            Console.WriteLine($"{head,-30}{string.Concat(levels.Select(level => $"{cell(level),10}"))}");
    }
}
