namespace Content.Scenes;

/// <summary>A spot with a name, and its footprint.</summary>
public sealed record Place(string Name, float X, float Z, float Yaw, float Width, float Depth)
{
    public Vector2 At => new(X, Z);

    /// <summary>Of the terrace that it lies on.</summary>
    public float Y { get; init; }

    /// <summary>On the ground.</summary>
    public Vector3 Position => new(X, Y, Z);

    /// <summary>Where something lies in the scene that is seen from the place so.</summary>
    public Vector3 ToScene(Vector3 from) => Position + Vector3.Transform(from, Angles.Turn(0, Yaw, 0));

    /// <summary>A new object that stands and is turned so. It bears the name of the place, unless it is given another.</summary>
    public SceneObject AddTo(SceneObject parent, string? name = null) => parent.AddChild(name ?? Name, Position, Angles.Turn(0, Yaw, 0));
}
