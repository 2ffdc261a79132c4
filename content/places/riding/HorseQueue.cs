using Content.Riders;

namespace Content.Places;

/// <summary>The spots in which horses wait for a place. A horse cannot run backwards, so they lie on the line that leads there.</summary>
internal static class HorseQueue
{
    private const float Distance = 2.9f, Girth = 1.1f; // metres

    public static ActorHolder Add(Site site, int length)
    {
        var scenery = site.Scene.Scenery;
        var rides = scenery.Rides.FindAll(ride => ride.To == site.Name);
        if (rides is not [var first, ..] || rides.Exists(ride => ride.Corners.LastOrDefault() != first.Corners.LastOrDefault()))
            throw site.Row.Line.Wrong($"{scenery.Name}.txt needs a ride to {site.Name}, and all of them have to end with the stretch on which its queue lies");
        var road = Roads.Line(scenery, first);
        var queue = site.Object.AddChild("Queue");
        for (var i = 0; i < length; i++)
        {
            var slot = queue.AddChild($"Slot {i + 1}");
            slot.Position = road.At(road.Length - i * Distance);
            slot.Add(new ActorSlot());
            slot.Add(new Obstacle { Shape = Shape.Cylinder(Girth, 1.5f), IsOnlyAvoided = true });
        }
        return queue.Add(new ActorHolder());
    }
}
