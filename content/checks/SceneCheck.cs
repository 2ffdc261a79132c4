using Content.Art;
using Content.Sounds;

namespace Content.Checks;

/// <summary>Opens a scene by itself and lets some time pass. An error that is logged is a fault.</summary>
public static class SceneCheck
{
    private const int Frames = 120;

    public static Action<Faults> Of(Func<Studio, ScenePlan> make) => faults =>
    {
        var log = new Log();
        var host = new Host { DataFolder = "", CacheFolder = MakingCache.SharedFolder, IsHeadless = true };
        var plan = make(new(host, log));
        var error = new FirstError(log, host);
        var services = new Container("check");
        services.BindExisting(GameSounds.Groups.Mixer());
        using var world = new World(services, log);
        world.Scenes.IsInStep = true;
        world.Scenes.Know(plan);
        world.Scenes.Load(plan.Name);
        world.StepFrames(Frames);
        error.Tell(plan.Name, faults);
    };
}
