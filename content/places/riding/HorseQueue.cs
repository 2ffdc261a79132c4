using Content.Riders;
using Content.Scenes;

namespace Content.Places;

/// <summary>
/// The spots in which horses wait for a place. A horse cannot run backwards, so they lie on the line that leads there: close behind each other, or
/// from where the plan has the second one wait.
/// </summary>
internal static class HorseQueue
{
    private const float Distance = 2.9f; // metres

    /// <summary>Of a horse that waits: whoever has the choice keeps off that.</summary>
    public static readonly Shape Room = Shape.Box(1.2f, 1.5f, 2.7f);

    public static ActorHolder Add(Site site, int length)
    {
        var scenery = site.Scene.Scenery;
        var rides = scenery.Rides.FindAll(ride => ride.To == site.Name);
        if (rides is not [var first, ..] || rides.Exists(ride => ride.Corners.LastOrDefault() != first.Corners.LastOrDefault()))
            throw site.Row.Line.Wrong($"{scenery.Name}.txt needs a ride to {site.Name}, and all of them have to end with the stretch on which its queue lies");
        var queue = site.Object.AddChild("Queue");
        foreach (var (spot, ahead) in Spots(scenery, first).Take(length))
        {
            var slot = queue.AddChild($"Slot {queue.Children.Count + 1}");
            slot.Position = spot;
            slot.Add(new ActorSlot());
            var body = slot.AddChild("Body");
            body.Rotation = Angles.Look(ahead);
            body.Add(new Obstacle { Shape = Room, IsOnlyAvoided = true });
        }
        return queue.Add(new ActorHolder());
    }

    /// <summary>Where they stand who come by a ride, and which way they look, from the first on.</summary>
    public static IEnumerable<(Vector3 Spot, Vector3 Ahead)> Spots(Scenery scenery, Ride ride)
    {
        var road = Roads.Line(scenery, ride);
        var wait = scenery.Marks.Find(mark => mark.Place.Name == ride.To && mark.Kind == MarkKind.Wait);
        yield return On(road.Length);
        for (var at = wait == null ? road.Length - Distance : road.Nearest(wait.Position) * road.Length; at > 0; at -= Distance) yield return On(at);

        (Vector3 Spot, Vector3 Ahead) On(float at) => (road.At(at), road.DirectionAt(at));
    }
}
