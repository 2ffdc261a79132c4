using Content.Levels;

namespace Content.Checks;

/// <summary>
/// Opens every scene and its screens once, builds all its places up to their last level, and lets everybody work there who can be hired. No two
/// things may share a record.
/// </summary>
internal static class PlayedScenesCheck
{
    private const int MostFrames = 600, FramesOfBuilding = 120;

    public static void Run(Faults faults)
    {
        using var process = new Container("check");
        var log = new Log();
        var host = new Host { DataFolder = PassingFolder.Make(), CacheFolder = MakingCache.SharedFolder, IsHeadless = true };
        var error = new FirstError(log, host);
        using var session = Windowless.Begin(process, host, log, new Clock(), seed: 1);
        Enter(session.World, before: null); // the game begins by itself, with a comic that ends with its scene
        if (error.Tell("start", faults)) return;
        Dictionary<string, string> owners = [];
        ProductChecks.Look(session.World.Container, faults);
        var heaps = new LevelCardCheck();
        foreach (var scene in PlayedScene.All)
        {
            Open(session.World, scene.Name);
            if (error.Tell(scene.Name, faults)) return; // without it the others would not be as in the game
            Look(session.World, scene.Name, owners, faults);
            heaps.Note(session.World);
            error.Tell(scene.Name, faults);
        }
        heaps.Compare(session.World.Container, faults);
        foreach (var scene in PlayedScene.All) // only now: its rewards cover other screens
        {
            Open(session.World, scene.Name);
            BuildAll(session.World);
            QueueCheck.Look(session.World, faults);
            PaintCheck.Look(session.World, faults);
            if (error.Tell(scene.Name, faults) && host.Failure != null) return;
        }
    }

    private static void Look(World world, string scene, Dictionary<string, string> owners, Faults faults)
    {
        foreach (var component in world.All<Component>())
        {
            if (component is not IKeepsRecord keeper || owners.TryAdd(keeper.UniqueID, component.Object.Path)) continue;
            faults.Add(component.Object.Path, $"shares the record \"{keeper.UniqueID}\" with {owners[keeper.UniqueID]}");
        }
        MissionChecks.Look(world, scene, faults);
        OfferChecks.Look(world, faults);
        ScreenCheck.Look(world, scene, faults);
        OfferChecks.LookAtVideos(world, faults);
        ComicSight.Look(world, scene, faults);
    }

    private static void BuildAll(World world)
    {
        foreach (var place in world.All<PlaceBuilder>())
            foreach (var _ in place.Upgrades.Skip(place.IsPlaced ? place.Level : 0)) place.Build();
        foreach (var helper in world.All<AssistantSpawner>()) helper.AssistantFactory.Create();
        world.StepFrames(FramesOfBuilding);
    }

    private static void Open(World world, string scene)
    {
        var before = world.Scenes.Current;
        world.Container.Get<ILevelsService>().LoadScene(scene);
        if (!Enter(world, before) || world.Scenes.Current?.Name != scene) world.Log.Error($"The scene {scene} does not open.");
    }

    /// <summary>Lets time pass until another scene than that one is uncovered.</summary>
    private static bool Enter(World world, Scene? before)
    {
        var loader = world.Container.Get<SceneLoader>();
        for (var frame = 0; frame < MostFrames; frame++)
        {
            world.Step(Windowless.FrameSeconds);
            if (world.Scenes.Current != before && loader.LoadingState == LoadingState.FullLoaded) return true;
        }
        return false;
    }
}
