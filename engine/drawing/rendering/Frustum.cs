using System.Numerics;

namespace Engine;

/// <summary>The four side planes of a view and its far end, looking inward.</summary>
internal readonly struct Frustum
{
    private readonly Vector4 _left, _right, _low, _high, _far;

    public Frustum(in Matrix4x4 view)
    {
        Vector4 x = new(view.M11, view.M21, view.M31, view.M41), y = new(view.M12, view.M22, view.M32, view.M42);
        Vector4 z = new(view.M13, view.M23, view.M33, view.M43), w = new(view.M14, view.M24, view.M34, view.M44);
        (_left, _right, _low, _high, _far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y), Plane(w - z));
    }

    public bool Sees(Vector3 middle, float reach)
    {
        var p = new Vector4(middle, 1);
        return Vector4.Dot(_left, p) > -reach && Vector4.Dot(_right, p) > -reach && Vector4.Dot(_low, p) > -reach && Vector4.Dot(_high, p) > -reach && Vector4.Dot(_far, p) > -reach;
    }

    private static Vector4 Plane(Vector4 plane) => plane / plane.AsVector3().Length();
}
