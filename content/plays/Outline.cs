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
        return room - Segments.Gap(Front, Back, other.Front, other.Back).Length();
    }
}
