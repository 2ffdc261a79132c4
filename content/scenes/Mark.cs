using Content.Tables;

namespace Content.Scenes;

/// <summary>An area on the ground, what is handed over there, and the missions that happen in it. A zone and a door are not painted.</summary>
public sealed record Mark(string Kind, Place Place, float X, float Z, During During, string What, Mission[] Missions)
{
    /// <summary>The painted ones in the order of <see cref="GroundSign"/>.</summary>
    public static readonly string[] Kinds = ["pay", "take", "drop", "stand", "zone", "door", "stall", "spot", "shut"];

    /// <summary>File and line.</summary>
    public string Where { get; init; } = "";

    /// <summary>Somebody works, brings or fetches there, or a guest's horse stands there.</summary>
    public bool IsUsed => Kind is "take" or "drop" or "stand" or "stall";

    /// <summary>Where it lies as seen from its place.</summary>
    public Vector3 FromPlace => Vector3.Transform(Position - Place.Position, Angles.Turn(0, -Place.Yaw, 0));

    public bool Painted => Array.IndexOf(Kinds, Kind) < 4;
    public float Size => Kind == "pay" ? 2 : 1.7f;
    public Vector2 At => new(X, Z);

    /// <summary>On the ground.</summary>
    public Vector3 Position => new(X, 0, Z);
    public GroundSign Sign => (GroundSign)Array.IndexOf(Kinds, Kind);

    public FormatException Wrong(string what) => new($"{Where}: {what}");
}
