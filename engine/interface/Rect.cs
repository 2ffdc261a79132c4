/*
 * Computes new boxes from old ones without changing them; Sight narrows its clip through Overlap.
 */
using System.Numerics;

namespace Engine;

/// <summary>A box on a picture: X and Y are its upper left corner, y points down.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
    public Vector2 Middle => new(X + Width / 2, Y + Height / 2);
    public Vector2 Size => new(Width, Height);

    public static Rect Around(Vector2 middle, float width, float height) => new(middle.X - width / 2, middle.Y - height / 2, width, height);

    /// <summary>
    /// Keeps the middle; a negative amount shrinks it.
    /// </summary>
    public Rect Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    public Rect Move(float x, float y) => new(X + x, Y + y, Width, Height);

    /// <summary>
    /// Right and bottom edges lie outside, so of two boxes side by side only one holds a point on
    /// their border.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < Right && point.Y < Bottom;

    public Rect Overlap(Rect other)
    {
        var left = MathF.Max(X, other.X);
        var top = MathF.Max(Y, other.Y);
        // Boxes that lie apart give size 0, not less: 0 to 10 against 15 to 20 gives max(10 - 15,
        // 0).
        return new(left, top, MathF.Max(MathF.Min(Right, other.Right) - left, 0), MathF.Max(MathF.Min(Bottom, other.Bottom) - top, 0));
    }
}
