/*
 * Supplies the building parts that the garden's recipes are put together from: stonework, roofs,
 * basins, openings, a table and a lantern. They are extension methods that add shapes to a
 * MeshBuilder and return it, so calls can be chained. Sizes are divided into whole stones, posts
 * or tiles, which are then stretched or squeezed to fill the given measure exactly. Ashlar and
 * Tiles draw their shades from Foliage.Chance, and the order of those draws decides which stone
 * gets which shade.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;

namespace Content.Art.Pieces;

/// <summary>The mason's words, of which everything in the garden is built.</summary>
internal static class Masonry
{
    /// <summary>Courses of hewn blocks, no two of one shade.</summary>
    public static MeshBuilder Ashlar(this MeshBuilder m, double width, double height, double depth, uint color, double x = 0, double y = 0, double z = 0)
    {
        // Size plus place goes in, so equal walls standing at different places pass different
        // numbers.
        var random = Foliage.Chance(width + x, height + y, depth + z);
        // Rounded to whole stones near 0.8 by 0.4, and at least one, or the divisions below would
        // be by zero. A pier 0.9 wide and 2.8 high gets 7 courses of one stone.
        var (courses, inRow) = (Math.Max(1, (int)Math.Round(height / 0.4)), Math.Max(1, (int)Math.Round(width / 0.8)));
        var (high, wide) = (height / courses, width / inRow);
        m.Block(width - 0.08, height - 0.04, depth - 0.08, Shade(color, 0.62), x, y, z, round: 0); // the joints
        // Odd courses begin half a stone to the left, so that joints do not line up. The 0.01
        // keeps a rounding error in left from adding a sliver at the right end.
        for (var course = 0; course < courses; course++)
            for (var left = course % 2 * -wide / 2; left < width - 0.01; left += wide)
            {
                // Cuts the stones that stick out at either end: with one stone of 0.9, an odd
                // course becomes two halves, 0 to 0.45 and 0.45 to 0.9.
                var (from, to) = (Math.Max(left, 0), Math.Min(left + wide, width));
                var shade = Shade(color, 0.86 + 0.2 * random.NextDouble());
                // Up to 0.05 of extra depth leaves faces uneven, so whatever is set against the
                // wall needs about 0.025 beyond half the depth.
                m.Block(to - from - 0.015, high - 0.015, depth + 0.05 * random.NextDouble(), shade, x + (from + to - width) / 2, y + course * high, z);
            }
        return m;
    }

    /// <summary>Wedge stones in a half oval, from one pier to the other.</summary>
    public static MeshBuilder Arch(this MeshBuilder m, double span, double y, double rise, double depth, uint color, double z = 0, double thick = 0.45)
    {
        // Odd, so that one stone sits in the middle as the keystone. Stones are counted from the
        // right pier, at angle 0, to the left one.
        const int Stones = 11;
        (double X, double Y) At(double stone) => (span / 2 * Math.Cos(stone * Math.PI / Stones), y + rise * Math.Sin(stone * Math.PI / Stones));
        for (var i = 0; i < Stones; i++)
        {
            // 0.04 of a stone too far at both ends lets neighbours overlap, since straight beams
            // along a curve would gape on the outside.
            var from = At(i - 0.04);
            var to = At(i + 1.04);
            // Stones / 2 is 5, the middle of 0 to 10; that one becomes deeper and thicker. Below,
            // odd stones get 0.03 more depth, which keeps overlapping faces out of one plane.
            var key = i == Stones / 2 ? 0.14 : 0;
            m.Beam(from.X, from.Y, z, to.X, to.Y, z, Shade(color, i % 2 == 0 ? 0.92 : 1.02), depth + key + i % 2 * 0.03, thick + key * 1.5);
        }
        return m;
    }

    /// <summary>Fluted, with base and capital.</summary>
    public static MeshBuilder Column(this MeshBuilder m, double height, uint color, double radius = 0.2, double x = 0, double z = 0) => m.Put(column => column
        .Block(radius * 2.9, 0.16, radius * 2.9, Shade(color, 0.94))
        .Turn(color, 10, 0.03, (radius * 1.3, 0.16), (radius, 0.3), (radius * 0.85, height - 0.3), (radius * 1.3, height - 0.14))
        .Block(radius * 2.9, 0.14, radius * 2.9, color, y: height - 0.14), x, 0, z);

    /// <summary>An open bowl on a foot, one metre across and 0.5 high.</summary>
    public static MeshBuilder Bowl(this MeshBuilder m, uint color, uint filling) => m
        .Turn(color, 14, 0.04, (0.24, 0), (0.22, 0.07), (0.09, 0.14), (0.14, 0.22), (0.42, 0.34), (0.52, 0.5), (0.44, 0.5), (0.42, 0.42))
        .Turn(filling, 14, 0, (0.44, 0.45), (0, 0.451));

    /// <summary>What lies in a round basin.</summary>
    public static MeshBuilder Water(this MeshBuilder m, double radius, double y) => m.Flowing(water => water.Turn(Turquoise, 24, 0, (radius, y), (0, y + 0.001)));

    /// <summary>A bowl that flows over with flowers.</summary>
    public static MeshBuilder Urn(this MeshBuilder m, uint color, uint one, uint other, double x = 0, double y = 0, double z = 0, double scale = 1) =>
        m.Put(urn => urn.Bowl(color, Soil).Shrub(0, 0.6, 0, 0.36, Ivy).Bloom(0, 0.6, 0, 0.45, 20, 0.12, one, other), x, y, z, scale: scale);

    public static MeshBuilder Balusters(this MeshBuilder m, double width, uint color, double y = 0, double z = 0) => m.Put(rail =>
    {
        // Rounded down, then spread evenly: a width of 3 gives 7 posts, the first at 0.5 * 3 / 7 -
        // 1.5 = -1.29. Under 0.4 there are rails without posts.
        var count = (int)(width / 0.4);
        rail.Block(width, 0.12, 0.34, Shade(color, 0.93)).Block(width, 0.12, 0.36, color, y: 0.7);
        for (var i = 0; i < count; i++)
            rail.Put(post => post.Turn(color, 6, 0, (0.06, 0.1), (0.12, 0.28), (0.05, 0.52), (0.08, 0.72)), (i + 0.5) * width / count - width / 2);
    }, y: y, z: z);

    /// <summary>A roof of single tiles whose ridge runs from left to right at the height 0.</summary>
    public static MeshBuilder Tiles(this MeshBuilder m, double width, double depth, double rise, uint color, double y = 0, double z = 0) => m.Put(roof =>
    {
        var random = Foliage.Chance(width, depth, rise);
        // Half the depth and the rise are the legs of a right triangle, and length is its long
        // side. Depth 3.7 and rise 1.1 give about 30.7 degrees and 2.15.
        var slope = Math.Atan2(rise, depth / 2);
        var length = depth / 2 / Math.Cos(slope);
        var pitch = double.RadiansToDegrees(slope);
        // That length takes 5 + 1 = 6 rows. A width under 0.45 makes inRow 0; the loop below then
        // does not run, and nothing is divided by it.
        var (rows, inRow) = ((int)(length / 0.42) + 1, (int)(width / 0.45));
        roof.Block(width + 0.1, 0.2, 0.3, Shade(color, 0.8), y: -0.04, round: 0.08);
        // The back slope is one plain slab. A roof to be seen from behind needs a second one
        // turned by 180 degrees, as the mill has.
        roof.Put(back => back.Block(width, 0.12, length, Shade(color, 0.9), y: -0.06, z: length / 2), yaw: 180, pitch: pitch);
        roof.Put(front =>
        {
            front.Block(width - 0.05, 0.1, length, Shade(color, 0.6), y: -0.1, z: length / 2, round: 0);
            for (var i = 0; i < rows * inRow; i++)
            {
                // Tile centres lie at 0.35 of their share in even rows and at 0.65 in odd ones,
                // which staggers the joints.
                var x = (i % inRow + 0.35 + i / inRow % 2 * 0.3) * width / inRow - width / 2;
                var along = (i / inRow + 0.55) * length / rows;
                // A tile is 1.2 rows long, and the pitch of -9 lifts its lower edge so that it
                // lies over the row beneath.
                front.Block(width / inRow - 0.03, 0.07, length / rows * 1.2, Shade(color, 0.86 + 0.26 * random.NextDouble()), x, 0, along, pitch: -9, round: 0);
            }
        }, pitch: pitch);
    }, y: y, z: z);

    /// <summary>A round-headed opening on a wall that looks along +z.</summary>
    public static MeshBuilder Niche(this MeshBuilder m, double x, double y, double z, double width, double height, uint inside, uint frame) => m
        .Put(niche => niche.Plate(frame, 0.1, 0.03, RoundHead(width / 2 + 0.1, height + 0.1)), x, y, z)
        .Put(niche => niche.Plate(inside, 0.14, 0.01, RoundHead(width / 2, height)), x, y, z);

    /// <summary>A table whose top lies where goods are put down.</summary>
    public static MeshBuilder Slab(this MeshBuilder m, uint top, uint legs, double z = 0) => m.Put(table => table
        .Block(2, 0.14, 0.9, top, y: 0.78)
        .Pair(0.7, leg => leg.Block(0.26, 0.8, 0.7, legs).Block(0.38, 0.14, 0.8, legs)), z: z);

    public static MeshBuilder Lantern(this MeshBuilder m, double x, double y, double z) => m.Put(lantern => lantern
        .Shining(glass => glass.Turn(Amber, 6, 0, (0, 0), (0.12, 0.001), (0.22, 0.24), (0.12, 0.44)))
        .Turn(Verdigris, 6, 0, (0, 0.419), (0.14, 0.42), (0.04, 0.52), (0, 0.64)), x, y, z);

    /// <summary>
    /// Runs clockwise as seen from +z: along the foot, up the left side and over the half circle in
    /// steps of 30 degrees. The sides end at height - half, so height must not be less than half
    /// the width.
    /// </summary>
    private static (double X, double Y)[] RoundHead(double half, double height) =>
    [
        (half, 0),
        (-half, 0),
        .. Enumerable.Range(0, 7).Select(i => (-half * Math.Cos(i * Math.PI / 6), height - half + half * Math.Sin(i * Math.PI / 6))),
    ];
}
