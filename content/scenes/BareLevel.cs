using Content.Art;
using Content.Scenes;

/// <summary>A scene with its ground, its woods and its things, its services and its cameras.</summary>
public sealed class BareLevel(LevelEnum level, Studio studio) : ScenePlan(level.ToString())
{
    private Countryside? _country; // stays the same however often the scene is entered

    public override void Prepare() => _country ??= new(level.ToString().ToLowerInvariant(), studio.Kit.Pieces);

    public override void Build(Container container, SceneObject root)
    {
        var start = _country!.Scenery.Start;
        container.BindExisting(_country);
        container.BindExisting(_country.Build(root, static _ => false));
        new CameraControllerInstaller(CameraRig.At(new(start.X, 0, start.Y))).Install(container);
        foreach (var module in Modules.OfLevel) module.Install(container);
        container.Bind<ILevelUIInitializer, NoScreens>();
        container.Bind<ILevelGameplayInitializer, NoGameplay>();
    }
}
