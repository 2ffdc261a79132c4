using Content.Art;
using Content.Scenes;

namespace Content.Levels;

/// <summary>A scene that is played in: its land is made in the background, then its parts are put up one after the other.</summary>
internal sealed class PlayedLevel(PlayedScene plan, Studio studio) : ScenePlan(plan.Name)
{
    private Countryside? _country; // stays the same however often the scene is entered

    public override void Prepare() => _country ??= new(plan.File, studio.Kit);

    public override void Build(Container container, SceneObject root)
    {
        var scene = new SceneInMaking(plan.Level, container, root, _country!);
        foreach (var part in plan.Parts) part.Build(scene);
    }
}
