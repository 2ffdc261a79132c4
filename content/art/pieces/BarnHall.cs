using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.Parts;

namespace Content.Art.Pieces;

/// <summary>The barn's floor and boarded walls, measured from its middle. They are darker than hay, so that hay, coins and horses stand out.</summary>
internal static class BarnHall
{
    private const double HalfWidth = 6.8, HalfDepth = 5.3, HalfAisle = 1.7, Sunk = -0.04;

    private static readonly uint Boards = Fixed(0xA37C5E), Flags = Fixed(0xB3A294), Joints = Fixed(0x6F5648);

    /// <summary>A paved aisle from door to door, boards on both sides, and wisps of hay all over.</summary>
    public static void Floor(MeshBuilder m)
    {
        m.Block(2 * HalfWidth, 0.05, 2 * HalfDepth, Joints, y: Sunk, round: 0);
        m.Courses(-HalfAisle, HalfAisle, rows: 18, length: 0.85, Flags);
        m.Courses(-HalfWidth, -HalfAisle, rows: 24, length: 2.55, Boards).Courses(HalfAisle, HalfWidth, rows: 24, length: 2.55, Boards);
        for (var i = 0; i < 170; i++)
        {
            var (x, z) = ((2 * Chance(i, 1) - 1) * (HalfWidth - 0.4), (2 * Chance(i, 2) - 1) * (HalfDepth - 0.4));
            m.Block(0.04, 0.01, 0.22 + 0.25 * Chance(i, 3), i % 3 == 0 ? Palette.Straw : Hay, x, 0.018, z, yaw: i * 67, round: 0);
        }
    }

    /// <summary>Upright red boards along x, with a light post every few of them.</summary>
    public static MeshBuilder BoardedWall(this MeshBuilder m, double width, double height, double y)
    {
        var count = (int)Math.Round(width / 0.45);
        var wide = width / count;
        m.Block(width - 0.01, height - 0.01, 0.22, Shade(Brick, 0.6), y: y, round: 0);
        for (var i = 0; i < count; i++)
            m.Block(wide - 0.04, height, 0.3, Shade(Brick, 0.92 + 0.2 * Chance(i, width)), (i + 0.5) * wide - width / 2, y, round: 0);
        for (var i = 6; i < count - 3; i += 6) m.Block(0.22, height, 0.36, Cream, i * wide - width / 2, y, round: 0);
        return m;
    }

    /// <summary>Rows from back to front between two edges, each laid half a length on from the last.</summary>
    private static MeshBuilder Courses(this MeshBuilder m, double left, double right, int rows, double length, uint color)
    {
        var deep = 2 * HalfDepth / rows;
        for (var row = 0; row < rows; row++)
            for (var start = left - length / 2 * (row & 1); start < right - 0.01; start += length)
            {
                var (from, to) = (Math.Max(start, left), Math.Min(start + length, right));
                var tone = Shade(color, 0.92 + 0.16 * Chance(start, row));
                m.Block(to - from - 0.04, 0.06, deep - 0.04, tone, (from + to) / 2, Sunk, (row + 0.5) * deep - HalfDepth, round: 0);
            }
        return m;
    }
}
