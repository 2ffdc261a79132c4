/*
 * Stacks the counted children downwards. Measure gives the widest width and the summed heights and
 * gaps, with filling children adding no height. Arrange subtracts that sum from the real height
 * and splits what is left among those that fill.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children one below the other. Those that want to fill share what the others leave.</summary>
public sealed class Column : LineLayout
{
    /// <summary>Where narrower ones stand: 0 at the left, 1 at the right.</summary>
    public float Align { get; set { field = value; Change(); } } = 0.5f;

    internal override Vector2 Measure(IReadOnlyList<Rectangle> children, float room)
    {
        var size = new Vector2(0, GapsBetween(Count(children)));
        for (var i = 0; i < children.Count; i++)
        {
            if (!Counts(children[i])) continue;
            var wanted = children[i].Measure(room);
            size = new(MathF.Max(size.X, wanted.X), size.Y + (children[i].Height == Rectangle.Fill ? 0 : wanted.Y));
        }
        return size;
    }

    internal override void Arrange(IReadOnlyList<Rectangle> children, Rect inner)
    {
        var filling = 0;
        var laid = 0;
        for (var i = 0; i < children.Count; i++)
            if (Counts(children[i]) && children[i].Height == Rectangle.Fill) filling++;
        // Height 100 with 50 taken and two filling gives 25 each; the 1 avoids dividing by zero.
        var rest = (inner.Height - Measure(children, inner.Width).Y) / Math.Max(filling, 1);
        var y = inner.Y;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!Counts(child)) continue;
            var size = child.Measure(inner.Width);
            // When the others overflow, rest is negative, and a filling child gets no height.
            if (child.Height == Rectangle.Fill) size.Y = MathF.Max(rest, 0);
            child.Place(new(inner.X + Align * (inner.Width - size.X), y, size.X, size.Y));
            // Skipped children don't advance laid, so the gaps match those that GapsBetween
            // summed.
            y += size.Y + GapAfter(laid++);
        }
    }
}
