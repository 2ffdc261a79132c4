namespace Content.Plays;

/// <summary>How much of the ground somebody covers: a circle, or as long as a horse is from nose to tail.</summary>
internal readonly record struct Outline(SceneObject Object, float Radius, float Reach)
{
    public string Name => Object.Name;
    private Vector2 Front => Flattening.Flat(Object.Position + Object.Forward * Reach);
    private Vector2 Back => Flattening.Flat(Object.Position - Object.Forward * Reach);

    public static Outline Of(Bulk horse) => new(horse.Object, horse.Radius, horse.Reach);

    /// <summary>How many metres two of them share; none or less if they stand apart.</summary>
    public float DepthIn(in Outline other)
    {
        var room = Radius + other.Radius;
        if (Vector3.Distance(Object.Position, other.Object.Position) > room + Reach + other.Reach) return 0;
        var apart = MathF.Min(MathF.Min(other.From(Front), other.From(Back)), MathF.Min(From(other.Front), From(other.Back)));
        return room - (Crosses(other) ? 0 : apart);
    }

    private float From(Vector2 spot) => Vector2.Distance(Segments.Nearest(Front, Back, spot), spot);

    private bool Crosses(in Outline other) => IsBetween(Front, Back, other) && IsBetween(other.Front, other.Back, this);

    /// <summary>Whether the two spots lie on either side of the line on which somebody stands.</summary>
    private static bool IsBetween(Vector2 one, Vector2 another, in Outline line)
    {
        var along = line.Front - line.Back;
        return SideOf(one - line.Back, along) * SideOf(another - line.Back, along) < 0;
    }

    private static float SideOf(Vector2 spot, Vector2 along) => spot.X * along.Y - spot.Y * along.X;
}
