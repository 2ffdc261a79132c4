namespace Content.Guests;

/// <summary>A line of spots in front of a place. Whoever stands there looks at it.</summary>
public static class GuestQueue
{
    private const float Shoulders = 0.45f; // metres

    /// <summary>The front spot is given as seen from the place; the others lie behind it, away from the place.</summary>
    public static ActorHolder Add(SceneObject place, Vector3 front, int length, float yaw = 180)
    {
        var queue = place.AddChild("Queue", front, Angles.Turn(0, yaw, 0));
        var holder = queue.Add(new ActorHolder());
        for (var i = 0; i < length; i++)
        {
            var slot = queue.AddChild($"Slot {i + 1}", -QueueSpots.Of(i));
            slot.Add(new ActorSlot());
            if (i > 0) slot.Add(new Obstacle { Shape = Shape.Cylinder(Shoulders, 1.5f), IsOnlyAvoided = true }); // whoever leaves goes past the others
        }
        return holder;
    }
}
