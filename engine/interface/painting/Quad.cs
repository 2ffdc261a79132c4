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

    /// <summary>The large picture that it shows, if it shows one: its number in the gallery. As in canvas.glsl.</summary>
    public readonly int? Sheet => (QuadKind)Shape.W switch
    {
        QuadKind.Picture => (int)Shape.Z,
        QuadKind.Band when Source.Y == 0 => (int)Shape.Z,
        _ => null,
    };

    /// <summary>The corners of the box in which it shows something. As in canvas.glsl.</summary>
    public readonly (Vector2 Low, Vector2 High) Reach
    {
        get
        {
            var room = (QuadKind)Shape.W switch { QuadKind.Panel => Shape.Z < 0 ? -Shape.Z : Shape.Y + 1, QuadKind.Band => Shape.Y + 1, _ => 0 };
            var half = Vector2.Abs(new(Axes.X, Axes.Y)) * (Box.Z + room) + Vector2.Abs(new(Axes.Z, Axes.W)) * (Box.W + room) + Vector2.One;
            Vector2 middle = new(Box.X, Box.Y), low = new(Clip.X, Clip.Y), high = new(Clip.Z, Clip.W);
            return (Vector2.Max(middle - half, low - Vector2.One), Vector2.Min(middle + half, high + Vector2.One));
        }
    }

    /// <summary>Rays, a band, a rim or icon that is drawn in part, an endless pattern, or a hole.</summary>
    public readonly bool IsRare => (QuadKind)Shape.W switch
    {
        QuadKind.Letter => false,
        QuadKind.Panel => Source.X > 0,
        QuadKind.Icon or QuadKind.Picture => Shape.Y != 0,
        _ => true,
    };
}
