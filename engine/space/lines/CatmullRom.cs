using System.Numerics;

namespace Engine;

/// <summary>The smooth line through a row of points.</summary>
public static class CatmullRom
{
    /// <summary>A point on the way from b to c, coming from a and going on to d.</summary>
    /// <param name="t">From 0 to 1.</param>
    public static Vector4 At(Vector4 a, Vector4 b, Vector4 c, Vector4 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    public static Vector3 At(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        At(a.AsVector4(), b.AsVector4(), c.AsVector4(), d.AsVector4(), t).AsVector3();

    public static Vector2 At(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        At(a.AsVector4(), b.AsVector4(), c.AsVector4(), d.AsVector4(), t).AsVector2();
}
