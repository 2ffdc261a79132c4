/// <summary>Opens every scene once and builds all its places up to their last level. No two things may share a record.</summary>
internal static class PlayedScenesCheck
{
    private const int MostFrames = 600, FramesOfBuilding = 120;

    public static void Run(Faults faults)
    {
        var folder = Directory.CreateTempSubdirectory("willowbend-check-");
        try
        {
            using var process = new Container("check");
            var log = new Log();
            log.Written += (level, text) =>
            {
                if (level == LogLevel.Error) faults.Add("log", text);
            };
            process.BindExisting(log);
            process.BindExisting(new Preferences(null, log));
            process.BindExisting(new Host
            {
                DataFolder = folder.FullName,
                CacheFolder = Path.Combine(Path.GetTempPath(), "willowbend-cache"),
                IsHeadless = true,
            });
            var game = new RanchGame();
            game.InstallOnce(process);
            process.Start();
            using var session = new Session(process, game, new Clock(), seed: 1);
            Dictionary<string, string> owners = [];
            foreach (var scene in (LevelEnum[])[LevelEnum.Ranch, LevelEnum.Forest, LevelEnum.Stables, LevelEnum.Garden])
                Look(session.World, scene.ToString(), owners, faults);
        }
        finally { folder.Delete(recursive: true); }
    }

    private static void Look(World world, string scene, Dictionary<string, string> owners, Faults faults)
    {
        for (var frame = 0; frame < MostFrames && world.Scenes.Current?.Name != scene; frame++)
        {
            if (world.Scenes is { Current: not null, IsLoading: false }) world.Scenes.Load(scene);
            world.Step(1 / 60f);
        }
        if (world.Scenes.Current?.Name != scene) faults.Add(scene, "does not open");
        foreach (var component in world.All<Component>())
        {
            if (NameOf(component) is not { } name || owners.TryAdd(name, component.Object.Path)) continue;
            faults.Add(component.Object.Path, $"shares the record \"{name}\" with {owners[name]}");
        }
        MissionChecks.Look(world, scene, faults);
        foreach (var place in world.All<PlaceBuilder>())
            foreach (var _ in place.Upgrades) place.Build();
        for (var frame = 0; frame < FramesOfBuilding; frame++) world.Step(1 / 60f);
    }

    private static string? NameOf(Component component) => component switch
    {
        PlaceBuilder one => one.UniqueID,
        IncomeHolder one => one.UniqueID,
        ResourceConverter one => one.UniqueID,
        ResourcePlacement one => one.UniqueID,
        _ => null,
    };
}
