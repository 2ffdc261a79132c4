using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>The four side planes of a view and its far end, looking inward.</summary>
internal readonly struct Frustum
{
    private readonly Vector4 _x, _y, _z, _w, _far; // the sides by their parts, so that a point is held against all four at once

    public Frustum(in Matrix4x4 view)
    {
        Vector4 x = new(view.M11, view.M21, view.M31, view.M41), y = new(view.M12, view.M22, view.M32, view.M42);
        Vector4 z = new(view.M13, view.M23, view.M33, view.M43), w = new(view.M14, view.M24, view.M34, view.M44);
        var left = Plane(w + x);
        var right = Plane(w - x);
        var low = Plane(w + y);
        var high = Plane(w - y);
        _x = new(left.X, right.X, low.X, high.X);
        _y = new(left.Y, right.Y, low.Y, high.Y);
        _z = new(left.Z, right.Z, low.Z, high.Z);
        _w = new(left.W, right.W, low.W, high.W);
        _far = Plane(w - z);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Sees(Vector3 middle, float reach) =>
        Vector128.GreaterThanAll((_x * middle.X + _y * middle.Y + _z * middle.Z + _w).AsVector128(), Vector128.Create(-reach))
        && _far.X * middle.X + _far.Y * middle.Y + _far.Z * middle.Z + _far.W > -reach;

    /// <summary>As above, for the box of a thing, which most leave empty in other directions than their longest.</summary>
    public bool Sees(in Instance place, Vector3 middle, Vector3 half, float beyond)
    {
        var at = new Vector4(middle, 1);
        var (x, y, z) = (Vector4.Dot(place.Row0, at), Vector4.Dot(place.Row1, at), Vector4.Dot(place.Row2, at));
        var reach = new Vector4(beyond)
            + Vector4.Abs(_x * place.Row0.X + _y * place.Row1.X + _z * place.Row2.X) * half.X
            + Vector4.Abs(_x * place.Row0.Y + _y * place.Row1.Y + _z * place.Row2.Y) * half.Y
            + Vector4.Abs(_x * place.Row0.Z + _y * place.Row1.Z + _z * place.Row2.Z) * half.Z;
        return Vector128.GreaterThanAll((_x * x + _y * y + _z * z + _w + reach).AsVector128(), Vector128<float>.Zero);
    }

    /// <summary>How far a spot lies within each of the sides.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector4 Within(Vector3 spot) => _x * spot.X + _y * spot.Y + _z * spot.Z + _w;

    private static Vector4 Plane(Vector4 plane) => plane / plane.AsVector3().Length();
}
