using System.Numerics;

namespace Engine;

/// <summary>
/// A face, a price or the like, which the player has to see from near by: <see cref="SeeThrough"/> fades whatever stands before it,
/// however thin.
/// </summary>
public sealed class InSight : Component
{
    /// <summary>From its object to the middle of what is seen, in the axes of the world.</summary>
    public Vector3 Offset { get; init; }

    /// <summary>Metres to each side of the middle.</summary>
    public required float HalfWidth { get; init; }

    /// <summary>So many metres from the followed one it begins to matter.</summary>
    public float Within { get; init; } = 5;

    public Vector3 Middle => Object.Position + Offset;

    protected override void OnEnabled() => World.Views.InSight.Add(this);

    protected override void OnDisabled() => World.Views.InSight.Remove(this);
}
