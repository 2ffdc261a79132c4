using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How everything drawn next is placed on the window and veiled.</summary>
public readonly record struct Sight(Matrix3x2 Place, Rect Clip, float Opacity = 1, float Grey = 0)
{
    /// <summary>Less than a step of the screen's colours is left of it.</summary>
    internal bool IsFaded => Opacity <= 0.002f;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal Sight Moved(Vector2 by) => new(Matrix3x2.Create(Place.X, Place.Y, Place.X * by.X + Place.Y * by.Y + Place.Z), Clip, Opacity, Grey);

    /// <summary>Scaled and turned about a point, then moved.</summary>
    public Sight Pose(Vector2 about, Vector2 scale, float turn, Vector2 move) =>
        this with { Place = Matrix3x2.CreateScale(scale, about) * Matrix3x2.CreateRotation(turn, about) * Matrix3x2.CreateTranslation(move) * Place };

    /// <summary>The upright box on the window that holds this one.</summary>
    public Rect OnWindow(Rect box)
    {
        Vector2 a = Vector2.Transform(new(box.X, box.Y), Place), b = Vector2.Transform(new(box.Right, box.Y), Place),
            c = Vector2.Transform(new(box.X, box.Bottom), Place), d = Vector2.Transform(new(box.Right, box.Bottom), Place);
        var (from, to) = (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);
    }

    /// <summary>From here on nothing is seen outside of the box, which must not be turned.</summary>
    public Sight Within(Rect box) => this with { Clip = OnWindow(box).Overlap(Clip) };
}
