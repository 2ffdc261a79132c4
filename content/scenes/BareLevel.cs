/// <summary>A scene that has its name and its services, and nothing in it yet.</summary>
public sealed class BareLevel(LevelEnum level) : ScenePlan(level.ToString())
{
    public override void Build(Container container, SceneObject root)
    {
        foreach (var module in Modules.OfLevel) module.Install(container);
        container.Bind<ILevelUIInitializer, NoScreens>();
        container.Bind<ILevelGameplayInitializer, NoGameplay>();
    }
}
