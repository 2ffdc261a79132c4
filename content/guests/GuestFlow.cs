using Content.Places;
using Content.Scenes;

namespace Content.Guests;

/// <summary>
/// Guests on foot come by the road: each till has a stream of its own. From there they go on to a place that is free, then perhaps
/// to one more, and home.
/// </summary>
internal static class GuestFlow
{
    private static readonly string[] Afterwards = ["toilets"];

    public static AutoActorSpawn[] Build(SceneObject root, Scenery scenery, UsedPlaces places, Template guest)
    {
        var wayOut = WayOut.Build(Spot(root, scenery, "way_home"));
        var tills = places.Tills;
        var others = places.Served.Where(place => !tills.Contains(place.Value)).ToArray();
        foreach (var till in tills) till.NextDestinations.AddRange(others.Select(place => place.Value));
        foreach (var (name, place) in others)
            place.NextDestinations.AddRange([
                .. others.Where(other => Afterwards.Contains(other.Key) && other.Key != name).Select(other => other.Value),
                wayOut,
            ]);
        var clothes = GuestClothes.Make();
        AutoActorSpawn[] entrances = [.. tills.Select(till => Entrance.Build(Spot(root, scenery, "way_in"), guest, clothes, till, wayOut))];
        root.Add(new Rehearsal(entrances[0].ActorFactory, wayOut.Object.Get<ActorDespawner>()));
        return entrances;
    }

    private static SceneObject Spot(SceneObject root, Scenery scenery, string name)
    {
        var (one, place) = (root.AddChild(name), scenery.Place(name));
        (one.LocalPosition, one.Yaw) = (new(place.X, 0, place.Z), place.Yaw);
        return one;
    }
}
