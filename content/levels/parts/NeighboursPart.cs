/*
 * Places two talkers under one root, at spots read from the scenery. Richard is built once for
 * each of his stays and switched by the missions, while Jacob is built once and is handed the
 * boulder's breakable group.
 */
using Content.Places;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Levels;

/// <summary>The neighbours who stand about on the ranch and talk.</summary>
internal sealed class NeighboursPart : IScenePart
{
    private const string Boulder = "breakItems_clear_backyard_1";

    /// <summary>Between these two he is at his cottage in the forest.</summary>
    private static During[] RichardsStays =>
    [
        During.Always with { Until = MissionTable.Named(CottagePart.Freeing).Number - 1 },
        During.Always with { After = MissionTable.Named("loadLevel_Garden").Number },
    ];

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("People");
        var scenery = scene.Scenery;
        var kit = scene.Kit;
        var bench = scenery.Place("richard");
        var richard = kit.People.Template("Narrator");
        // Both copies share the bench and start switched off. If the freeing mission had number 5,
        // the first stay would last until 4.
        root.Add(new OpensWithMissions([.. RichardsStays.Select(stay => (stay, Richard.Build(root, bench, richard).Off()))]));
        // Stays null in a scene without that child or without a group on it, and Jacob is then
        // built with null.
        var boulder = scene.Breakables.Child(Boulder)?.Find<BreakableGroup>();
        Jacob.Build(root, scenery.Place("jacob_work"), scenery.Place("jacob_rest"), boulder, kit.People.Template("Rival"), kit.Effects["news"]);
    }
}
