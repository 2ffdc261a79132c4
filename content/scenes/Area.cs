namespace Content.Scenes;

/// <summary>A mark on the ground that notices who stands on it.</summary>
public static class Area
{
    /// <summary>Of most marks, in metres.</summary>
    public const float Size = 1.7f;

    /// <summary>So near to a mark, in metres, one is to see what belongs to it. Who works a little further off is not to see his counter fade.</summary>
    public const float Beside = 2.2f;

    private const float Height = 2;
    private const float Covered = 1.2f; // metres before a pad from where a rider hides it with his body

    /// <summary>Metres before a pad from where a rider in the saddle hides it, since his hat is higher there.</summary>
    public const float CoveredBySaddle = 2.4f;

    /// <param name="isStrict">Only whose own feet stand on the paint itself is meant, since what happens there cannot be undone.</param>
    /// <param name="isPainted">Its mark lies there by itself.</param>
    public static InteractableArea Add(
        SceneObject place,
        Vector3 at,
        InteractionEntityType who,
        GroundSign? sign = null,
        string id = "",
        float size = Size,
        Sprite? emblem = null,
        InteractionType when = InteractionType.InteractWhenStopped,
        bool isStrict = false,
        bool isPainted = false)
    {
        var spot = place.AddChild("Area", at);
        var ground = isStrict || sign == null && !isPainted ? Shape.Box(size, Height, size) : Pad(spot, size);
        spot.Add(isStrict || when == InteractionType.InteractWhenTriggered ? new Trigger { Shape = ground } : Ground(ground));
        return spot.Add(new InteractableArea
        {
            UniqueID = id,
            InteractionEntityType = who,
            InteractionType = when,
            Paint = who == InteractionEntityType.Player && when == InteractionType.InteractWhenStopped ? size / 2 : null, // others work there
            Graphics = sign is { } painted ? Mark(spot, default, painted, emblem, size) : null,
        });
    }

    /// <summary>The rider has been sent there, so he takes at once what he came for.</summary>
    public static bool IsGoal(this InteractableArea area) => area.World.Find<Intent>()?.Goal == area.Object;

    /// <summary>What opens a screen or begins a scene there waits for who has come to stay. Nobody is interrupted who rides past or pauses.</summary>
    public static InteractableArea ForWhoStays(this InteractableArea area)
    {
        area.Hesitation = one => one is Player { Intent: var rider } ? Hesitation(area, rider) : 0;
        return area;
    }

    /// <summary>Who was sent there is asked at once, and nobody who only gets off his horse there.</summary>
    private static float Hesitation(InteractableArea area, Intent rider)
    {
        var mark = area.Object.Position;
        if (!rider.HasComeFor(area)) return float.PositiveInfinity;
        if (rider.IsSentTo(mark)) return 0;
        if (rider.SteeredAt < rider.GotOffAt) return float.PositiveInfinity;
        return rider.Hesitation(isPlain: Vector3.Distance(rider.Here, mark) < NearMark.Covering || IsNoseAt(mark, rider));
    }

    /// <summary>His horse has stopped right before it, and sniffs at it.</summary>
    private static bool IsNoseAt(Vector3 mark, Intent rider)
    {
        const float Straight = 25; // degrees to each side
        return !rider.IsOnFoot && Vector3.Distance(rider.Here, mark) < NearMark.HalfStep && rider.IsFacing(Angles.YawOf(mark - rider.Here), Straight);
    }

    /// <summary>Ground on which a rider stands with any part of his horse.</summary>
    public static Trigger Ground(Shape shape) => new() { Shape = shape, Layer = Layers.Trigger | InteractionLayers.Hooves };

    /// <summary>
    /// Where somebody stands who seems to be on the paint. The player looks down from the south, so whoever has stopped a little
    /// before a pad covers it, and waits there for what never comes.
    /// </summary>
    public static Shape Pad(SceneObject pad, float size, float covered = Covered)
    {
        var before = Vector3.Transform(new(0, 0, -covered), Quaternion.Inverse(pad.Rotation));
        return Shape.Box(new Vector3(size, Height, size) + Vector3.Abs(before), before / 2 + new Vector3(0, Height / 2, 0));
    }

    /// <summary>The picture on a pad, without which nobody knows what it is for.</summary>
    public static InSight SeenOnPad(float size) => new() { HalfWidth = size * 0.27f, Within = Beside };

    /// <summary>The paint alone. Where goods change hands, their picture lies beside the arrow.</summary>
    public static SceneObject Mark(SceneObject place, Vector3 at, GroundSign sign, Sprite? emblem, float size = Size)
    {
        var mark = place.AddChild("Mark", at);
        mark.Add(new GroundMark { Sign = sign, Size = new(size) });
        if (sign is GroundSign.Take or GroundSign.Drop) mark.Add(SeenOnPad(size));
        if (emblem != null) Emblem.Lay(mark, emblem, size * 0.5f, sign is GroundSign.Take or GroundSign.Drop ? -size * 0.12f : 0);
        return mark;
    }
}
