/*
 * Turns a layout config into a row, a column or a grid on the box that holds the cells. Apply has
 * to come after the cells are added, since it counts and resizes the children. A grid takes a path
 * of its own and returns early, so custom gaps and forced expansion reach only rows and columns.
 */
using static Engine.Tree;

namespace KestrumTemplates.RvPlacements;

/// <summary>Lays out the cells of a lower area.</summary>
internal static class DownAreaLayout
{
    /// <param name="multipliers">How much room each cell takes among its neighbours, if they differ.</param>
    public static void Apply(SceneObject cells, DownAreaLayoutConfig config, IReadOnlyList<float> multipliers)
    {
        var (across, down) = (config.ChildAlignment.X, config.ChildAlignment.Y);
        cells.At(across, down).Rectangle.Padding = config.Padding;
        if (config.LayoutType == DownAreaLayoutType.Grid)
        {
            SetupGridLayout(cells, config);
            return;
        }
        // Each gap uses the average of its two neighbours: multipliers 1, 2, 1 give 1.5 and 1.5,
        // which turns a spacing of 10 into two gaps of 15.
        var between = multipliers.Zip(multipliers.Skip(1), static (one, next) => (one + next) / 2);
        float[] gaps = config.UseCustomSpacing ? [.. between.Select(config.SpacingFor)] : [];
        if (config.LayoutType == DownAreaLayoutType.Horizontal) cells.With(new Row { Gap = config.Spacing, Gaps = gaps }).Aligned(down);
        else cells.With(new Column { Gap = config.Spacing, Gaps = gaps }).Aligned(across);
        // The box is stretched along with its cells.
        foreach (var one in cells.Children.Append(cells))
        {
            if (config.ChildForceExpandWidth) one.Rectangle.Width = Rectangle.Fill;
            if (config.ChildForceExpandHeight) one.Rectangle.Height = Rectangle.Fill;
        }
    }

    private static void SetupGridLayout(SceneObject cells, DownAreaLayoutConfig config)
    {
        var count = cells.Children.Count;
        var gap = config.GridSpacing;
        var padding = config.Padding.X + config.Padding.Z;
        var step = config.CellSize.X + gap.X;
        // 7 cells in 3 fixed rows need (7 + 2) / 3 = 3 columns. In a flexible grid, a room of 500
        // with cells of 100 and gaps of 10 holds 510 / 110, cut to 4; the added gap makes up for
        // the last column, which has none.
        var most = config.GridConstraint switch
        {
            GridConstraint.FixedColumnCount => config.ConstraintCount,
            GridConstraint.FixedRowCount => (count + config.ConstraintCount - 1) / config.ConstraintCount,
            _ => (int)((RoomOf(cells.Rectangle) - padding + gap.X) / step),
        };
        // Never more columns than cells, so that the box is no wider than its content, and at
        // least one when there are no cells.
        var columns = Math.Max(Math.Min(most, count), 1);
        cells.With(new Grid { Columns = columns, Gap = gap.X, LineGap = gap.Y }).Rectangle.Width = columns * step - gap.X + padding;
        foreach (var cell in cells.Children) cell.Size(config.CellSize.X, config.CellSize.Y);
    }

    /// <summary>Nothing is laid out yet, so the room follows from the nearest thing around it that has a width of its own.</summary>
    private static float RoomOf(Rectangle inner)
    {
        if (inner.Parent is not { } outer) return Canvas.Height;
        // A width below 0 counts as none, and the search goes on outwards. The padding of each
        // object passed is taken off: 600 with 20 on both sides leaves 560.
        var width = outer.Width >= 0 ? outer.Width : RoomOf(outer);
        return width - outer.Padding.X - outer.Padding.Z;
    }
}
