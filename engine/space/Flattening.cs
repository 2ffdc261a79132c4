using System.Numerics;

namespace Engine;

public static class Flattening
{
    /// <summary>A point or a way as seen from above: its x and z.</summary>
    public static Vector2 Flat(Vector3 vector) => new(vector.X, vector.Z);
}
