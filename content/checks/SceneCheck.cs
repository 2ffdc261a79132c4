/// <summary>Opens a scene by itself and lets some time pass. Whatever is logged as an error is a fault.</summary>
public static class SceneCheck
{
    public static Action<Faults> Of(Func<ScenePlan> make) => faults =>
    {
        var log = new Log();
        var plan = make();
        log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) faults.Add(plan.Name, text);
        };
        using var world = new World(new Container("check"), log);
        world.Scenes.IsInStep = true;
        world.Scenes.Know(plan);
        world.Scenes.Load(plan.Name);
        for (var frame = 0; frame < 120; frame++) world.Step(1 / 60f);
    };
}
