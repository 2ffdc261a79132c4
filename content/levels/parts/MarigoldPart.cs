/*
 * Sets up one visitor's spawner and adds it to the scene's entrances. Each named spot becomes a
 * volume listing the interactable places near it. The lists are filled while building, so those
 * places must already stand under the scene's places.
 */
using Content.Places;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Levels;

/// <summary>Miss Marigold's rounds: she comes by the road, and stands at these spots of the plan to watch what is in sight of them.</summary>
internal sealed class MarigoldPart(string from, params string[] spots) : IScenePart
{
    /// <summary>
    /// A straight distance between positions, compared with less-than: a place exactly 8 away is
    /// left out.
    /// </summary>
    private const float Sight = 8;

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Rounds");
        var tasks = scene.Container.Get<ITaskService>();
        var unlocking = MissionTable.Giving(GiftKind.Visitor, "Marigold");
        // IsUnlocked asks the task service at each call, so the answer can change after building.
        var factory = root.Add(new AssistantManagerFactory
        {
            AssistantManagerTemplate = Marigold.Make(scene.Kit),
            AssistantManagerWorldHolder = scene.At(from, root),
            InteractionPlaces = [.. spots.Select(spot => Volume(spot, root, scene))],
            IsUnlocked = () => tasks.ContainsTask(unlocking.Id),
        });
        scene.Entrances.Add(root.Add(new AutoActorSpawn { ActorFactory = factory }));
    }

    private static AssistantWorkplaceVolume Volume(string spot, SceneObject root, SceneInMaking scene)
    {
        var one = scene.At(spot, root);
        var place = scene.Scenery.Place(spot);
        // Extents are half sizes: a place 4 wide and 6 deep gives (2, 0, 3).
        return one.Add(new AssistantWorkplaceVolume
        {
            Extents = new(place.Width / 2, 0, place.Depth / 2),
            ActorPlaces = [.. scene.Places.Root.All<ActorInteractablePlace>().Where(seen => Vector3.Distance(seen.Object.Position, one.Position) < Sight)],
        });
    }
}
