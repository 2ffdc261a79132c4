using Engine;

/// <summary>
/// Prints how quickly places are drawn where no graphics card helps. It fails when a level of quality takes as much of the processor
/// as the one above: whoever was given the poorer picture would have nothing for it. It also fails when that way of drawing changes the picture.
/// </summary>
internal static class PictureBench
{
    private const int Milliseconds = 1000;
    private const double MostDifference = 0.004; // of what a pixel can show: one step of its 255

    public static bool Run(IGame game, IEnumerable<PictureBenchmark> benchmarks)
    {
        using var card = new ProcessorCard(game.Title, WindowShape.Usual, new(MakingCache.SharedFolder, new()));
        var isFine = true;
        foreach (var one in benchmarks)
        {
            var measured = new PictureMeasurement(one, card);
            var levels = measured.Levels;
            Print(one.Name, levels);
            for (var i = 1; i < levels.Count; i++)
            {
                if (levels[i].Effort < levels[i - 1].Effort) continue;
                Console.WriteLine($"{levels[i].Quality.Name} is not quicker than {levels[i - 1].Quality.Name}");
                isFine = false;
            }
            if (measured.LightDiffers < MostDifference) continue;
            Console.WriteLine($"The light that comes later (light.glsl) differs by {measured.LightDiffers:P1} from that which falls on each shape at once");
            isFine = false;
        }
        return isFine;
    }

    private static void Print(string name, IReadOnlyList<PictureMeasurement.Level> levels)
    {
        Console.WriteLine();
        Row(name, static level => level.Quality.Name);
        Row("pictures a second", static level => $"{level.Rate:0.0}");
        Row("as they should be", static level => $"{level.Goal}");
        Row("ms a picture", static level => $"{Milliseconds / level.Rate:0.0}");
        Row("ms of all cores together", static level => $"{Milliseconds * level.Effort:0.0}");
        Row("thousand triangles", static level => $"{level.Triangles / 1000}");
        foreach (var pass in Enum.GetValues<Pass>()) Row($"    {pass}", level => $"{level.Passes[pass]:0.0}");

        void Row(string head, Func<PictureMeasurement.Level, string> cell) =>
            Console.WriteLine($"{head,-30}{string.Concat(levels.Select(level => $"{cell(level),10}"))}");
    }
}
