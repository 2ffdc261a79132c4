using System.Numerics;

namespace Engine;

/// <summary>Somebody near by, or one end of a <see cref="Bulk"/>, as seen from above.</summary>
public readonly record struct Neighbour(SceneObject Object, Vector2 Spot, Vector2 Velocity, float Radius, bool IsBulky)
{
    /// <summary>How near he comes to a spot between two moments from now, if he goes on like this.</summary>
    public float DistanceTo(Vector2 spot, float fromSeconds, float toSeconds) =>
        Segments.Distance(Spot + Velocity * fromSeconds, Spot + Velocity * toSeconds, spot) - Radius;
}
