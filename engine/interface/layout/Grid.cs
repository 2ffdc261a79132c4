/*
 * Lays children out in lines of equal cells, each line as high as its highest child. Measure and
 * Arrange share Lay, so the measured height matches the placing. The width it reports is always
 * the room it was given.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children of equal width in lines of so many.</summary>
public sealed class Grid : Layout
{
    public int Columns { get; set { field = value; Change(); } } = 2;
    public float Gap { get; set { field = value; Change(); } }

    /// <summary>Between two lines, if that is another.</summary>
    public float? LineGap { get; set { field = value; Change(); } }

    internal override Vector2 Measure(IReadOnlyList<Rectangle> children, float room) => new(room, Lay(children, room, null));

    internal override void Arrange(IReadOnlyList<Rectangle> children, Rect inner) => Lay(children, inner.Width, inner);

    private float Lay(IReadOnlyList<Rectangle> children, float room, Rect? place)
    {
        // Room 110, gap 10 and three columns give (110 - 20) / 3 = 30.
        var width = (room - Gap * (Columns - 1)) / Columns;
        var y = 0f;
        for (var next = 0; next < children.Count;)
        {
            var first = next;
            var height = 0f;
            var column = 0;
            // Skipped children use up no column, so first to next may span more than Columns
            // entries; PlaceLine has to skip them again.
            for (; next < children.Count && column < Columns; next++)
            {
                if (!Counts(children[next])) continue;
                height = MathF.Max(height, children[next].Measure(width).Y);
                column++;
            }
            // Only skipped children were left; going on would add a gap for an empty line.
            if (column == 0) break;
            if (place is { } inner) PlaceLine(children, first, next, new(inner.X, inner.Y + y, width, height));
            y += height + (LineGap ?? Gap);
        }
        // Takes off the gap after the last line; without lines this would be negative.
        return MathF.Max(y - (LineGap ?? Gap), 0);
    }

    private void PlaceLine(IReadOnlyList<Rectangle> children, int first, int end, Rect cell)
    {
        for (var i = first; i < end; i++)
        {
            if (!Counts(children[i])) continue;
            children[i].Place(cell);
            cell = cell.Move(cell.Width + Gap, 0);
        }
    }
}
