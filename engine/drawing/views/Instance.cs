using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the graphics card is told of each drawn thing, 96 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Instance
{
    public Vector4 Row0, Row1, Row2; // from the mesh to the world
    public Vector4 Tint;             // w: the line of its bones; below 0, it fades where the land sleeps
    public Vector4 Flash;            // w: how strong
    public float Opacity, Worn;      // the line of its material
    public Vector2 Shapes;           // how much of them it takes

    public Instance(in Matrix4x4 matrix, Vector3 tint)
    {
        Place(matrix);
        Tint = new(tint, 0);
        Opacity = 1;
    }

    public void Place(in Matrix4x4 m)
    {
        var columns = Matrix4x4.Transpose(m);
        Row0 = columns.X;
        Row1 = columns.Y;
        Row2 = columns.Z;
    }

    /// <summary>What has no bones uses their line to tell this.</summary>
    public bool SleepsWithLand { readonly get => Tint.W < 0; set => Tint.W = value ? -1 : 0; }

    /// <summary>And what wears no material, uses its line.</summary>
    public bool StandsForGood { readonly get => Worn > 0; set => Worn = value ? 1 : 0; }

    /// <summary>While it fades, or is seen from above, that is up to where it stays. Below zero the rest of it sinks onto that.</summary>
    internal void Keep(View view) => Worn = view.Foot == Foot.Heap ? -view.FootHeight : view.FootHeight;

    public readonly Vector3 Position => new(Row0.W, Row1.W, Row2.W);

    /// <summary>How much larger than its mesh it is.</summary>
    public readonly float Size =>
        MathF.Sqrt(MathF.Max(Row0.AsVector3().LengthSquared(), MathF.Max(Row1.AsVector3().LengthSquared(), Row2.AsVector3().LengthSquared())));
}
