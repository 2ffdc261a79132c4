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

    private static Vector4 Plane(Vector4 plane) => plane / plane.AsVector3().Length();
}
