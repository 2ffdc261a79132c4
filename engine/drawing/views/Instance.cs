using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the graphics card is told of each drawn thing, 96 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Instance
{
    public Vector4 Row0, Row1, Row2; // from the mesh to the world
    public Vector4 Tint;             // w: the line of its bones
    public Vector4 Flash;            // w: how strong
    public float Opacity, Worn;      // the line of its material
    private readonly float _free1, _free2;

    public Instance(in Matrix4x4 matrix, Vector3 tint)
    {
        Place(matrix);
        (Tint, Opacity) = (new(tint, 0), 1);
    }

    public void Place(in Matrix4x4 m)
    {
        Row0 = new(m.M11, m.M21, m.M31, m.M41);
        Row1 = new(m.M12, m.M22, m.M32, m.M42);
        Row2 = new(m.M13, m.M23, m.M33, m.M43);
    }

    public readonly Vector3 Position => new(Row0.W, Row1.W, Row2.W);
}
