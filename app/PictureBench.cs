using Engine;

/// <summary>
/// Prints how quickly places are drawn where no graphics card helps. It fails when a level of quality takes nearly as much of the processor
/// as the one above: whoever was given the poorer picture would have little for it. It also fails when that way of drawing changes the picture.
/// </summary>
internal static class PictureBench
{
    private const int Milliseconds = 1000;
    private const double MostOfGlass = 0.125; // of a picture
    private const double MostOfAbove = 0.75; // of what the level above takes
    private const double OneStep = 0.004, NextToNothing = 0.0003; // of the 255 that a pixel can show

    public static bool Run(IGame game, IEnumerable<PictureBenchmark> benchmarks)
    {
        using var card = new ProcessorCard(game.Title, WindowShape.Usual, new(MakingCache.SharedFolder, new()));
        var isFine = true;
        foreach (var one in benchmarks)
        {
            var measured = new PictureMeasurement(one, card);
            var levels = measured.Levels;
            Print(one, levels);
            foreach (var level in levels) isFine &= IsMostlySolid(level);
            if (one.IsBrief) continue;
            for (var i = 1; i < levels.Count; i++)
            {
                var share = levels[i].Effort / levels[i - 1].Effort;
                if (share < MostOfAbove) continue;
                Console.WriteLine($"{levels[i].Quality.Name} takes {share:P0} of {levels[i - 1].Quality.Name}, and may take {MostOfAbove:P0}");
                isFine = false;
            }
            isFine &= IsSame("The light that comes later (light.glsl)", "that which falls on each shape at once", measured.LightDiffers, OneStep);
            isFine &= IsSame("A picture that is finished a frame later (Renderer.Ahead.cs)", "one that is drawn at once", measured.FrameDiffers, NextToNothing);
        }
        return isFine;
    }

    private static bool IsMostlySolid(PictureMeasurement.Level level)
    {
        if (level.ShareOfGlass <= MostOfGlass) return true;
        Console.WriteLine($"{level.Quality.Name}: what one sees through takes {level.ShareOfGlass:P0} of a picture, and may take {MostOfGlass:P0}");
        return false;
    }

    private static bool IsSame(string one, string other, double difference, double most)
    {
        if (difference < most) return true;
        Console.WriteLine($"{one} differs by {difference:P2} from {other}");
        return false;
    }

    private static void Print(PictureBenchmark one, IReadOnlyList<PictureMeasurement.Level> levels)
    {
        Console.WriteLine();
        Row(one.Name, static level => level.Quality.Name);
        if (!one.IsBrief)
        {
            Row("pictures a second", static level => $"{level.Rate:0.0}");
            Row("as they should be", static level => $"{level.Goal}");
            Row("ms a picture", static level => $"{Milliseconds / level.Rate:0.0}");
            Row("ms of all cores together", static level => $"{Milliseconds * level.Effort:0.0}");
        }
        Row("thousand triangles", static level => $"{level.Triangles / 1000}");
        foreach (var pass in Enum.GetValues<Pass>()) Row($"    {pass}", level => $"{level.Passes[pass]:0.0}");

        void Row(string head, Func<PictureMeasurement.Level, string> cell) =>
            Console.WriteLine($"{head,-30}{string.Concat(levels.Select(level => $"{cell(level),10}"))}");
    }
}
