namespace Content.Scenes;

/// <summary>A mark on the ground that notices who stands on it.</summary>
public static class Area
{
    private const float Size = 1.7f, Height = 2;

    public static InteractableArea Add(
        SceneObject place,
        Vector3 at,
        InteractionEntityType who,
        GroundSign? sign = null,
        string id = "",
        float size = Size,
        Sprite? emblem = null,
        InteractionType when = InteractionType.InteractWhenStopped)
    {
        var spot = place.AddChild("Area", at);
        spot.Add(new Trigger { Shape = Shape.Box(size, Height, size) });
        return spot.Add(new InteractableArea
        {
            UniqueID = id,
            InteractionEntityType = who,
            InteractionType = when,
            Graphics = sign is { } painted ? Mark(spot, default, painted, emblem, size) : null,
        });
    }

    /// <summary>The paint alone. Where goods change hands, their picture lies beside the arrow.</summary>
    public static SceneObject Mark(SceneObject place, Vector3 at, GroundSign sign, Sprite? emblem, float size = Size)
    {
        var mark = place.AddChild("Mark", at);
        mark.Add(new GroundMark { Sign = sign, Size = new(size) });
        if (emblem != null) Emblem.Lay(mark, emblem, size * 0.5f, sign is GroundSign.Take or GroundSign.Drop ? -size * 0.12f : 0);
        return mark;
    }
}
