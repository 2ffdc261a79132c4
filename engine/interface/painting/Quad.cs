using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One panel, letter or picture, as the shader reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Quad
{
    public const int Vectors = 5, Colors = 2; // of the fields below

    public Vector4 Box, Axes, Source, Shape, Clip;
    public Vector2 Look;
    public uint Top, Bottom;

    public readonly bool IsPlain => (QuadKind)Shape.W == QuadKind.Panel && !IsRare;

    /// <summary>How many it covers in the window.</summary>
    public readonly float Pixels => 4 * Box.Z * Box.W * MathF.Abs(Axes.X * Axes.W - Axes.Y * Axes.Z);

    /// <summary>Rays, a band, a rim or icon that is drawn in part, an endless pattern, a hole, or the world out of focus.</summary>
    public readonly bool IsRare => (QuadKind)Shape.W switch
    {
        QuadKind.Letter => false,
        QuadKind.Panel => Source.X > 0,
        QuadKind.Icon or QuadKind.Picture => Shape.Y != 0,
        _ => true,
    };
}
