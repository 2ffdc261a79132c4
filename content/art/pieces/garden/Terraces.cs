/*
 * Builds the walls, stairs, cascades and springs that join two garden levels. Recipes maps names
 * to recipes, which chain small extension methods: Retaining makes the wall, while Railing,
 * Trailing and Spilling dress its top and face. Those three measure from Height, so they fit only
 * the lower kind of wall. Fall makes the falling water for spouts, cascades and the spring alike.
 * The front of a piece faces +z.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What holds the levels of the garden, and what leads from one to the next. Each stands on the lower one, with its back in the upper.</summary>
internal static class Terraces
{
    public const string Stairs = "garden_stairs";
    /// <summary>
    /// Walls and stairs share Height, so they meet the upper level together. Tread comes to 2.4 / 6
    /// = 0.4 m, and each step rises 1.2 / 6 = 0.2 m.
    /// </summary>
    public const float Height = 1.2f, StairsWidth = 3.2f, StairsDepth = 2.4f, Tread = StairsDepth / Steps;
    private const int Steps = 6;
    private const double High = 2.45;

    /// <summary>
    /// high_wall calls Balusters itself, because Railing would set them at Height, halfway up the
    /// taller wall.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        [Stairs] = Flight,
        ["terrace_wall"] = m => m.Retaining(4, Height).Railing(4).Trailing(-0.9, Pink).Creeper(1.2, 0.3, 0.38, 1.3, 0.7),
        ["terrace_wall_short"] = m => m.Retaining(2, Height).Railing(2).Creeper(0.2, 0.4, 0.38, 1.4, 0.9, White),
        ["terrace_bed"] = m => m.Retaining(4, Height).Spilling(-1.3, Violet).Spilling(0, White).Spilling(1.3, Pink),
        ["terrace_spout"] = m => m.Retaining(4, Height).Railing(4).Put(Spout).Trailing(-1.4, Lilac).Trailing(1.4, Lilac),
        ["high_wall"] = m => m.Retaining(4, High).Balusters(4, Marble, High + 0.08).Creeper(-0.8, 1.6, 0.38, 2.2, 1.7, Blush).Creeper(1.1, 0.5, 0.38, 1.6, 1.1),
        ["cascade"] = m => m.Cascade(Height),
        ["high_cascade"] = m => m.Cascade(High),

        // Two steps high, with a bed between: these close the north, and nobody climbs them.
        ["terrace"] = m => m.Bank().UpperWall().Balusters(4, Marble, 2.5, -1.2).Creeper(-1, 0.85, 1.04, 1.8, 0.9, Blush).Creeper(1.2, 2.1, -0.9, 1.6, 0.9),
        ["terrace_spring"] = Spring,
    };

    /// <summary>A sheet of water that bends as it falls, and the foam at its foot.</summary>
    public static MeshBuilder Fall(this MeshBuilder m, double width, double low, double high, double z)
    {
        // The bends of the sheet are set as shares of the drop, so a high fall keeps the shape of
        // a low one. The yaw of 90 turns negative profile values toward +z, which puts the foot
        // 0.28 in front of z. The drop must be more than 0.08, or the middle bend sinks below the
        // point at low + 0.04.
        var drop = high - low;
        m.Flowing(sheet => sheet.Put(side => side.Plate(Brook, width, 0.01, (-0.28, low), (-0.28, low + 0.04), (-0.17, high - 0.5 * drop),
            (-0.05, high - 0.16 * drop), (0.02, high - 0.04 * drop), (0.1, high), (0.14, high), (0.14, high - 0.08), (-0.1, low)), z: z, yaw: 90));
        // One bead of foam for each 0.17 m: 19 for a width of 3.3, and a single one for a spout of
        // 0.18. The two sines shift and size the beads unevenly, yet give the same foam on each
        // run.
        for (var x = 0.09 - width / 2; x < width / 2; x += 0.17)
            m.Bead(x, low, z + 0.33 + 0.08 * Math.Sin(x * 23), 0.12 + 0.05 * Math.Sin(x * 41), Foam);
        return m;
    }

    /// <summary>
    /// The coping starts 1 cm inside the stones, which hides the seam, and ends at height + 0.09.
    /// Railings are set slightly below that, so no gap shows under them.
    /// </summary>
    private static MeshBuilder Retaining(this MeshBuilder m, double width, double height) =>
        m.Ashlar(width, height - 0.04, 0.7, Limestone).Block(width, 0.14, 0.9, Shade(Marble, 0.93), y: height - 0.05);

    /// <summary>
    /// Has a newel at the left end only. Pieces set side by side thus share one at each joint, and
    /// the last in a row ends without one.
    /// </summary>
    private static MeshBuilder Railing(this MeshBuilder m, double width) => m.Balusters(width, Marble, Height + 0.06).Newel(-width / 2, Height, 0);

    /// <summary>
    /// The ball's centre is 0.14 above the post and its radius 0.17, so it sinks 3 cm into the
    /// stone.
    /// </summary>
    private static MeshBuilder Newel(this MeshBuilder m, double x, double y, double z) =>
        m.Block(0.42, 1, 0.44, Marble, x, y, z).Bead(x, y + 1.14, z, 0.17, Marble);

    /// <summary>Ivy that has climbed the wall and lies over the rail.</summary>
    private static MeshBuilder Trailing(this MeshBuilder m, double x, uint blossoms) =>
        m.Creeper(x, 0.95, 0.48, 1.3, 1.3, blossoms).Creeper(x, 1.7, 0.2, 0.9, 0.8).Overgrowth(x, Height + 0.9, 0, 1.2, 0.5, blossoms);

    /// <summary>A cushion of flowers on the wall, which hangs down its face.</summary>
    private static MeshBuilder Spilling(this MeshBuilder m, double x, uint color) => m
        .Shrub(x, Height + 0.2, 0.08, 0.42, Ivy).Bloom(x, Height + 0.2, 0.08, 0.52, 28, 0.13, color, Mix(color, White, 0.5f))
        .Overgrowth(x + 0.6, Height + 0.1, 0, 1, 0.9).Creeper(x, 0.85, 0.48, 1, 0.9, color);

    /// <summary>
    /// Melts the head inside its own Put, so the melting works on the head alone, before it is
    /// scaled and tilted.
    /// </summary>
    private static void Spout(MeshBuilder m) => m
        .Niche(0, 0.1, 0.42, 0.9, 0.95, Verdigris, Marble)
        .Put(head => head.Put(Stonework.HorseHead).Melt(0.08, 0.025), 0, 0.5, 0.3, pitch: 25, scale: 0.8)
        .Fall(0.18, 0, 0.72, 0.85);

    private static void Flight(MeshBuilder m)
    {
        // The stairs climb from +z, at 1.2, back to -z. Side is the middle of each cheek; at 0.44
        // thick, the cheeks cover the ends of the steps by 2 cm.
        const double Front = StairsDepth / 2, Side = StairsWidth / 2 + 0.2;
        for (var step = 1; step <= Steps; step++)
        {
            // Height is a float and is multiplied first, so nothing is lost to integer division:
            // the tops go 0.2, 0.4 and so on to 1.2.
            var top = Height * step / Steps;
            var z = Front - (step - 0.5) * Tread;
            // Each step is solid down to the ground, so no gap can open beneath the one behind it.
            m.Block(StairsWidth, top - 0.05, Tread, Shade(Limestone, 0.82), z: z, round: 0);
            // Three slabs to a step, each 4 cm over the tread at front and back. The remainder
            // gives the three a different shade each, and moves the pattern along from step to
            // step.
            for (var slab = -1; slab <= 1; slab++)
                m.Block(StairsWidth / 3, 0.07, Tread + 0.08, Shade(Marble, 0.84 + (step * 2 + slab + 3) % 3 * 0.03), slab * StairsWidth / 3, top - 0.06, z, round: 0.025);
        }
        foreach (var x in (double[])[-Side, Side])
        {
            m.Put(cheek => cheek.Plate(Limestone, 0.44, 0.03, (-Front, 0), (-Front, 0.3), (Front, Height + 0.3), (Front, 0)), x, yaw: 90);
            m.Beam(x, 1.05, Front - 0.2, x, Height + 0.9, -Front + 0.2, Marble, 0.3, 0.12).Newel(x, Height, -Front + 0.25);
            // Posts stand where one tread meets the next. Their feet are 8 cm inside the sloping
            // cheek, and their tops end within 3 cm of the handrail's middle line, so they are
            // hidden in it. A change to the slope of either needs a new look at 0.22.
            for (var i = 1; i < Steps; i++)
                m.Put(post => post.Turn(Marble, 6, 0, (0.06, 0), (0.12, 0.25), (0.05, 0.5), (0.08, 0.75)), x, 0.22 + Height * i / Steps, Front - i * Tread);
            m.Ashlar(0.6, 1.2, 0.6, Limestone, x, 0, Front - 0.2).Block(0.72, 0.12, 0.72, Marble, x, 1.2, Front - 0.2).Lantern(x, 1.32, Front - 0.2);
            m.Creeper(x, 0.5, Front + 0.14, 0.6, 1, Pink);
        }
    }

    /// <summary>Where the brook comes down, between mossy piers.</summary>
    private static void Cascade(this MeshBuilder m, double height) => m
        .Ashlar(4, height - 0.08, 0.6, OldStone).Flowing(lip => lip.Block(3.3, 0.06, 0.56, Brook, y: height - 0.04, round: 0))
        .Fall(3.3, 0, height + 0.02, 0.4)
        .Pair(2, side => side.Ashlar(0.8, height + 0.3, 1.1, OldStone).Overgrowth(0, height + 0.3, 0, 1.1, 1.3, White));

    /// <summary>A retaining wall, 4 m long, and the bed that it holds.</summary>
    private static MeshBuilder Bank(this MeshBuilder m) => m
        .Ashlar(4, 1.1, 0.4, Limestone, z: 0.8).Block(4, 1.16, 1.9, Lawn, z: -0.1, round: 0).Block(4, 0.14, 0.55, Marble, y: 1.1, z: 0.82)
        .Shrub(-1.2, 1.3, 0, 0.48, Ivy).Bloom(-1.2, 1.3, 0, 0.57, 26, 0.13, Pink, White)
        .Put(bed => bed.Spires(Violet), 0.15, 1.16, 0.05, scale: 0.9)
        .Shrub(1.35, 1.25, 0.05, 0.4, Lawn).Bloom(1.35, 1.25, 0.05, 0.49, 20, 0.12, White, Pink);

    /// <summary>
    /// Starts at 1.16, the height of the bed in Bank and of the water in Spring, so whichever lies
    /// in front must reach that level. Its top is at 2.46.
    /// </summary>
    private static MeshBuilder UpperWall(this MeshBuilder m) => m.Ashlar(4, 1.3, 0.6, OldStone, y: 1.16, z: -1.25).Overgrowth(0.4, 2.48, -2.2, 3, 1.4, Blush);

    /// <summary>Water comes out of the upper wall, and falls from basin to basin.</summary>
    private static void Spring(MeshBuilder m) => m
        .UpperWall().Ashlar(4, 1.1, 0.4, Limestone, z: 0.8).Block(4, 1.1, 1.9, OldStone, z: -0.1, round: 0)
        .Flowing(water => water.Block(3.2, 0.06, 1.7, Turquoise, y: 1.1, round: 0))
        .Pair(1.8, rim => rim.Block(0.4, 0.2, 2.1, Marble, y: 1.08))
        .Niche(0, 1.2, -0.92, 1.5, 1.75, Verdigris, Marble).Put(head => head.Put(Stonework.HorseHead).Melt(0.08, 0.025), 0, 2, -0.85, pitch: 25)
        .Fall(0.22, 1.15, 2.25, -0.3).Fall(2, 0.2, 1.16, 1)
        .Put(basin => basin.Turn(Marble, 16, 0.05, (1.7, 0), (1.7, 0.42), (1.45, 0.42), (1.45, 0.2)).Water(1.46, 0.28), z: 0.9)
        .Creeper(1.4, 1.9, -0.9, 1.2, 1.2, Lilac).Creeper(-1.4, 2, -0.9, 1.1, 1, Lilac);
}
