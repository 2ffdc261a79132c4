/*
 * Makes one holder for each find spot of the plan and hands the holders to two components: one
 * opens them by their missions, the other pairs them with the spawners.
 */
using Content.Monetisation;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>Cases and tools that appear by the road, on the spots that the plan has for a find.</summary>
internal sealed class PickupsPart : IScenePart
{
    /// <summary>
    /// Evaluated lazily, so each enumeration filters the marks again.
    /// </summary>
    public static IEnumerable<Mark> Spots(Scenery scenery) => scenery.Marks.Where(static mark => mark is { Kind: MarkKind.Spot, What: "find" });

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Pickups");
        List<(During During, SceneObject Holder)> holders = [];
        foreach (var spot in Spots(scene.Scenery))
        {
            var holder = root.AddChild(spot.Place.Name, spot.Position).Off();
            holders.Add((spot.During, holder.With(new RvPlacementHolder())));
        }
        var spawners = new Pickups(scene.Kit, scene.Currencies, scene.Sounds).Spawners;
        root.With(spawners).With(new OpensWithMissions(holders));
        // The holders are gathered from the root, so this has to follow the loop that adds them.
        root.Add(new RvPlacementsController { RvPlacementSpawners = spawners, PlacementHolders = [.. root.All<RvPlacementHolder>()] });
    }
}
