/// <summary>The real game, from its start on: the rider walks round and round at the entrance of the ranch.</summary>
internal static class PlayedRanch
{
    private const float FrameSeconds = 1 / 60f, TurnsASecond = 0.25f;

    public static Action Prepare()
    {
        var (process, game) = (new Container("played"), new RanchGame());
        var log = new Log();
        process.BindExisting(log);
        process.BindExisting(new Preferences(null, log));
        process.BindExisting(new Host { DataFolder = Directory.CreateTempSubdirectory("willowbend").FullName, IsHeadless = true });
        game.InstallOnce(process);
        process.Start();
        var world = new Session(process, game, new Clock(), seed: 0).World;
        while (world.Scenes.Current?.Name != nameof(LevelEnum.Ranch)) world.Step(FrameSeconds);
        for (var i = 0; i < 120; i++) world.Step(FrameSeconds);
        SkipOpening(world);
        return () =>
        {
            var (side, ahead) = MathF.SinCos((float)world.Clock.Time * TurnsASecond * MathF.Tau);
            world.Input.Feed(new(InputKind.Stick, new(side, ahead)));
            world.Step(FrameSeconds);
        };
    }

    private static void SkipOpening(World world)
    {
        var button = world.Root.Child("skip")!.Rectangle.OnWindow.Middle;
        foreach (var kind in (InputKind[])[InputKind.PointerDown, InputKind.PointerUp])
        {
            world.Input.Feed(new(kind, button));
            world.Step(FrameSeconds);
        }
    }
}
