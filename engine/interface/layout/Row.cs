/*
 * Sets children side by side in two passes, both in Lay, which only measures when place is null.
 * The first pass sums the wanted widths and gaps; the second measures each child again with the
 * width it may have, and places it. A child's height can depend on that width, so it is taken only
 * then.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children side by side. Those that want to fill share what the others leave. When it gets tight, the widest gives way.</summary>
public sealed class Row : LineLayout
{
    /// <summary>Where lower ones stand: 0 at the bottom, 1 at the top.</summary>
    public float Align { get; set { field = value; Change(); } } = 0.5f;

    internal override Vector2 Measure(IReadOnlyList<Rectangle> children, float room) => Lay(children, room, null);

    internal override void Arrange(IReadOnlyList<Rectangle> children, Rect inner) => Lay(children, inner.Width, inner);

    private Vector2 Lay(IReadOnlyList<Rectangle> children, float room, Rect? place)
    {
        // With a count of 0, the last line would ask for the gap at index -1 and throw.
        if (Count(children) is var count && count == 0) return default;
        var taken = GapsBetween(count);
        var widest = 0f;
        var filling = 0;
        for (var i = 0; i < children.Count; i++)
        {
            if (!Counts(children[i])) continue;
            var fills = children[i].Width == Rectangle.Fill;
            var width = fills ? 0 : children[i].Measure(room).X;
            taken += width;
            widest = MathF.Max(widest, width);
            filling += fills ? 1 : 0;
        }
        var share = MathF.Max(room - taken, 0) / Math.Max(filling, 1);
        // The whole overflow comes off the widest: 80 and 40 in a room of 100 give 80 - 20 = 60,
        // and the 40 still fits under that limit.
        var most = widest - MathF.Max(taken - room, 0);

        var x = 0f;
        var height = 0f;
        var laid = 0;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!Counts(child)) continue;
            var size = child.Measure(child.Width == Rectangle.Fill ? share : MathF.Min(room, MathF.Max(most, 1)));
            height = MathF.Max(height, size.Y);
            if (place is { } inner)
            {
                // Only when placing, as the full height is unknown while measuring.
                if (child.Height == Rectangle.Fill) size.Y = inner.Height;
                child.Place(new(inner.X + x, inner.Y + (1 - Align) * (inner.Height - size.Y), size.X, size.Y));
            }
            x += size.X + GapAfter(laid++);
        }
        // The loop also added a gap after the last child.
        return new(x - GapAfter(count - 1), height);
    }
}
