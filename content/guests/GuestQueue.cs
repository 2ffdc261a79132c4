using Content.Tables;

namespace Content.Guests;

/// <summary>A line of spots in front of a place. Whoever stands there looks at it.</summary>
public static class GuestQueue
{
    private const float Shoulders = 0.45f; // metres

    /// <param name="place">For which they wait.</param>
    /// <param name="front">Where the first one stands, as seen from the place.</param>
    /// <param name="spots">All of them, as seen from the front.</param>
    public static ActorHolder Add(SceneObject place, Vector3 front, Vector3[] spots)
    {
        var queue = place.AddChild("Queue", front, Angles.Turn(0, 180, 0));
        var holder = queue.Add(new ActorHolder());
        foreach (var (i, spot) in spots.Index())
        {
            var slot = queue.AddChild($"Slot {i + 1}", -spot);
            slot.Add(new ActorSlot());
            if (i > 0) slot.Add(new Obstacle { Shape = Shape.Cylinder(Shoulders, 1.5f), IsOnlyAvoided = true }); // whoever leaves goes past the others
        }
        return holder;
    }

    /// <summary>Whether somebody waits there on foot. Where horses wait or he goes home from is none.</summary>
    public static bool Has(ActorSlot spot) => spot.Object.FindAbove<ActorInteractablePlace>() is { } place
        && PlaceRow.All.Any(row => row.Name == place.Object.Name && QueueSpots.Length(row.Kind) > 0);
}
