/*
 * Hangs a trigger box below a place, with a painted sign if one is given, and returns the area
 * whose events callers listen to.
 */
namespace Content.Places;

/// <summary>A mark on the ground that notices who stands on it.</summary>
public static class Area
{
    private const float Height = 2;

    public static InteractableArea Add(SceneObject place, Vector3 at, InteractionEntityType who, GroundSign? sign = null, string id = "", float size = 1.7f)
    {
        var spot = place.AddChild("Area");
        spot.LocalPosition = at;
        spot.Add(new Trigger { Shape = Shape.Box(size, Height, size) });
        SceneObject? graphics = null;
        // Without a sign nothing is drawn and Graphics stays null; the trigger is there either
        // way.
        if (sign is { } painted) (graphics = spot.AddChild("Mark")).Add(new GroundMark { Sign = painted, Size = new(size) });
        return spot.Add(new InteractableArea { UniqueID = id, InteractionEntityType = who, Graphics = graphics });
    }
}
