using Content.Tables;

namespace Content.Scenes;

/// <summary>One piece of the kit that stands somewhere; <paramref name="Mission"/> is the one in which the player clears it away.</summary>
public sealed record Thing(string Piece, float X, float Z, float Yaw, float Scale, During During, Place? Place = null, Mission? Mission = null)
{
    public Vector2 At => new(X, Z);

    /// <summary>Of the terrace that it lies on.</summary>
    public float Y { get; init; }

    /// <summary>On the ground.</summary>
    public Vector3 Position => new(X, Y, Z);

    /// <summary>A new object that stands and is turned so.</summary>
    public SceneObject AddTo(SceneObject parent, string name) => parent.AddChild(name, Position, Angles.Turn(0, Yaw, 0));
}
