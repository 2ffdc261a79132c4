using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Red, green, blue and opacity, each from 0 to 1, as people write them down (not linear light).</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>As in 0xFFC83A.</summary>
    public static Color Hex(uint rgb, float opacity = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, opacity);

    public Color WithOpacity(float opacity) => this with { A = opacity };

    public static Color Mix(Color from, Color to, float share) => Vector4.Lerp(from, to, share);

    public static implicit operator Vector4(Color color) => Unsafe.BitCast<Color, Vector4>(color);

    public static implicit operator Color(Vector4 value) => new(value.X, value.Y, value.Z, value.W);
}
