namespace Content.Plays;

/// <summary>How much of the ground somebody covers: a circle, or as long as a horse is from nose to tail.</summary>
internal readonly record struct Outline(SceneObject Object, float Radius, float Reach, float Head = 0)
{
    private static readonly Bulk Grown = new();

    public string Name => Object.Name;
    private Vector2 Front => Flattening.Flat(Object.Position + Object.Forward * Reach);
    private Vector2 Nose => Flattening.Flat(Object.Position + Object.Forward * (Reach + Head));
    private Vector2 Back => Flattening.Flat(Object.Position - Object.Forward * Reach);

    public static Outline Of(Bulk horse) => new(horse.Object, horse.Radius, horse.Reach, horse.Head);

    /// <summary>Every horse has the same figure, and foals and ponies a smaller one.</summary>
    public static Outline Of(HorseVisualController horse)
    {
        var size = horse.GrowingController.TargetGFX.LocalScale.X * horse.Object.LocalScale.X;
        return new(horse.Object, Grown.Radius * size, Grown.Reach * size, Grown.Head * size);
    }

    /// <summary>How many metres two of them share; none or less if they stand apart.</summary>
    public float DepthIn(in Outline other)
    {
        var room = Radius + other.Radius;
        if (Vector3.Distance(Object.Position, other.Object.Position) > room + Reach + other.Reach) return 0;
        return room - Segments.Gap(Front, Back, other.Front, other.Back).Length();
    }

    /// <summary>Metres from spine to spine, with the heads.</summary>
    public float HeadsApart(in Outline other) => Segments.Gap(Nose, Back, other.Nose, other.Back).Length();
}
