using Content.Tables;

namespace Content.Scenes;

/// <summary>An area on the ground, what is handed over there, and the missions that happen in it.</summary>
public sealed record Mark(MarkKind Kind, Place Place, float X, float Z, During During, string What, Mission[] Missions)
{
    /// <summary>File and line.</summary>
    public string Where { get; init; } = "";

    /// <summary>Somebody works, brings or fetches there, or a guest's horse stands there.</summary>
    public bool IsUsed => Kind is MarkKind.Take or MarkKind.Drop or MarkKind.Stand or MarkKind.Stall;

    /// <summary>Where it lies as seen from its place.</summary>
    public Vector3 FromPlace => Vector3.Transform(Position - Place.Position, Angles.Turn(0, -Place.Yaw, 0));

    /// <summary>The player sees it on the ground.</summary>
    public bool IsPainted => Kind is MarkKind.Pay or MarkKind.Take or MarkKind.Drop or MarkKind.Stand;
    public Vector2 At => new(X, Z);

    /// <summary>Of the terrace that it lies on.</summary>
    public float Y { get; init; }

    /// <summary>On the ground.</summary>
    public Vector3 Position => new(X, Y, Z);

    public FormatException Wrong(string what) => new($"{Where}: {what}");
}
