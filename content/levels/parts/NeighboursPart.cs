using Content.Scenes;
using Content.Talkers;

namespace Content.Levels;

/// <summary>The neighbours who stand about on the ranch and talk.</summary>
internal sealed class NeighboursPart : IScenePart
{
    private const string Boulder = "breakItems_clear_backyard_1";

    public void Build(SceneInMaking scene)
    {
        var (root, scenery, kit) = (scene.Root.AddChild("People"), scene.Scenery, scene.Kit);
        Richard.Build(root, scenery.Place("richard"), kit.People.Template("Narrator"));
        var boulder = scene.Breakables.Child(Boulder)?.Find<BreakableGroup>();
        Jacob.Build(root, scenery.Place("jacob_work"), scenery.Place("jacob_rest"), boulder, kit.People.Template("Rival"), kit.Effects["news"]);
    }
}
