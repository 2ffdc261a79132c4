namespace Content.Checks;

/// <summary>The real game for checks and benchmarks, which step its world themselves.</summary>
internal static class Windowless
{
    public const float FrameSeconds = 1 / 60f;

    /// <param name="process">Still empty. It gets what the program would bring, and has to outlive the game.</param>
    public static Session Begin(Container process, Host host, Log log, Clock clock, int seed)
    {
        var game = new RanchGame();
        process.BindExisting(log);
        process.BindExisting(new Preferences(null, log));
        process.BindExisting(host);
        game.InstallOnce(process);
        process.Start();
        return new(process, game, clock, seed);
    }

    public static void StepFrames(this World world, int frames)
    {
        for (var frame = 0; frame < frames; frame++) world.Step(FrameSeconds);
    }
}
