/*
 * Draws the mill, the fruit stalls and the orchard's furnishings through recipes looked up by
 * name. Recipes share the private shapes: Bar underlies the three fruit bars, while Basket, Slice
 * and HoneyPot come back at several scales. Some keys are separate layers of one scene and agree
 * only through their numbers, such as the mill race with its stream, or a fruit bar with its
 * parasol. Moving one of these means moving its partner as well.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The orchard: a water mill under thatch, old apple trees, honey.</summary>
internal static class Orchard
{
    private static readonly uint Thatch = Fixed(0xD6AE62), Melon = Fixed(0x4E9E4E);

    /// <summary>
    /// The stream's water, 3.4 long around x = 2 and at 1.86, is measured to lie in the trough that
    /// Race draws, whose sides reach from 1.66 to 1.96.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["water_mill"] = Mill,
        ["mill_wheel"] = Wheel,
        ["mill_race"] = Race,
        ["mill_stream"] = m => m.Flowing(water => water.Block(3.4, 0.04, 0.44, Brook, 2, 1.86, round: 0)).Put(end => end.Fall(0.44, 1.2, 1.9, 0), 0.3, yaw: -90),
        ["fruit_press"] = Press,
        ["apple_table"] = m => m.Slab(Pine, Oak).Put(Basket, 1.35, 0, 0.1),
        ["picked_tree"] = m => m.Put(GardenPlants.Recipes["orchard_tree"]).Put(Ladder, -1.4, 0, 0.87, pitch: -18, scale: 0.87),
        ["fruit_bar_1"] = m => m.Bar(),
        ["fruit_bar_2"] = m => m.Bar().Put(HoneyPot, -1.3, 0, -0.9).Put(HoneyPot, -1.25, 0, -0.25, scale: 0.7),
        ["fruit_bar_3"] = m => m.Bar().Put(HoneyPot, -1.3, 0, -1.5).Put(Melons, -1.25, 0, -0.4),
        ["fruit_bar_top_2"] = m => m.Parasol(-0.1, -2.95, Honey, 0.95),
        ["fruit_bar_top_3"] = m => m.Parasol(-0.1, -2.95, Crimson, 0.95).Put(Slice, -0.1, 3.05, -2.95, yaw: -90, pitch: -25, scale: 0.9),
        ["honey_apples"] = m => m.Around(3, 0.14, apple => apple.Apple(0, 0.1, 0, 0.12, Gold)).Apple(0, 0.26, 0, 0.12, Gold).Turn(Honey, 10, 0.01, (0.3, 0), (0, 0.03)),
        ["melon_slice"] = m => m.Put(Slice, y: 0.42, yaw: 90, scale: 0.75),
        ["picnic_rug"] = m => m.Put(rug => rug.Chequered(Crimson, 5, 4, 0.36)).Put(Basket, 0.5, 0.03, -0.3, scale: 0.6),
        ["skeps"] = Skeps,
        ["apple_basket"] = Basket,
        ["fishing_rod"] = m => m // in the hands of who sits there on the edge of a pier
            .Beam(0.05, Forest.PierDeck + 0.14, 0, 0.1, 1.75, 1.9, Walnut, 0.05)
            .Beam(0.1, 1.75, 1.9, 0.1, 0, 2, White, 0.015, round: 0)
            .Bead(0.1, 0.04, 2, 0.08, Crimson).Put(Items.Bucket, -0.65, Forest.PierDeck, -0.3),
    };

    private static void Mill(MeshBuilder m)
    {
        m.Ashlar(4.6, 1.2, 3, OldStone).Block(4.4, 1.6, 2.8, Cream, y: 1.2).Gable(4.4, 2.8, 1.7, Cream, 1.32);
        // Yaw 90 runs the ridge from front to back. Tiles lays tiles on one slope only, so a
        // second roof turned half round thatches the other. The ridge at 4.65 stays 0.15 above the
        // gable's tip at 2.8 + 1.7.
        m.Put(roof => roof.Tiles(3.7, 5.4, 2.1, Thatch).Put(other => other.Tiles(3.7, 5.4, 2.1, Thatch), yaw: 180), y: 4.65, yaw: 90);
        m.Block(4.5, 0.16, 0.12, Walnut, y: 2.7, z: 1.45).Block(4.5, 0.16, 0.12, Walnut, y: 1.2, z: 1.45);
        // The posts stand 0.01 further back than the beams they cross, so that their front faces
        // do not fall into one plane.
        foreach (var x in (double[])[-2.15, -0.75, 0.75, 2.15]) m.Block(0.16, 1.5, 0.12, Walnut, x, 1.25, 1.44);
        m.Niche(0, 0, 1.55, 1.1, 2.1, Verdigris, Limestone).Window(1.45, 1.6, 1.42).Window(-1.45, 1.6, 1.42).Apple(0, 3.4, 1.45, 0.42);
        m.Creeper(1.8, 0.7, 1.56, 1.2, 1.2, Blush).Creeper(-1.7, 0.5, 1.56, 1.3, 0.9, White);
    }

    /// <summary>The wall that bears the wheel, and the trough that leads the water onto it from behind the mill.</summary>
    private static void Race(MeshBuilder m)
    {
        // The second wall is a pier 1.6 high, exactly the height at which the trough's floor
        // begins.
        m.Ashlar(4.4, 0.9, 0.5, OldStone, 0.6, 0, -0.8).Overgrowth(-0.8, 0.9, -0.8, 1.6, 0.6, Blush).Ashlar(0.6, 1.6, 0.8, OldStone, 1.9);
        // Around with two copies sets the sides at 0.27 in front and behind. Being 0.08 thick,
        // they leave 0.46 between them for water 0.44 wide.
        m.Block(3.4, 0.1, 0.6, Walnut, 2, 1.6).Put(trough => trough.Around(2, 0.27, side => side.Block(3.4, 0.3, 0.08, Oak)), 2, 1.66);
        m.Creeper(1.9, 1, 0.44, 0.8, 1.5, White);
    }

    /// <summary>It turns about z.</summary>
    private static void Wheel(MeshBuilder m) => m.Put(wheel =>
    {
        // The wheel is drawn lying down, its axle along y, and the pitch of 90 at the end stands
        // it up. A rim's profile returns to its first point, which closes the ring.
        foreach (var y in (double[])[-0.35, 0.27]) wheel.Turn(Oak, 16, 0.02, (1.15, y), (1.4, y), (1.4, y + 0.08), (1.15, y + 0.08), (1.15, y));
        wheel.Around(12, 1.3, paddle => paddle.Block(0.08, 0.66, 0.45, Pine, y: -0.33, round: 0))
            .Turn(Soot, 8, 0.03, (0, -0.45), (0.2, -0.45), (0.2, 0.45), (0, 0.45));
        // Three bars through the hub, 120 degrees apart, look like six even spokes. Half of 2.4
        // reaches 1.2, a little into the rim that begins at 1.15.
        wheel.Around(3, 0, spoke => spoke.Block(0.12, 0.1, 2.4, Oak, y: 0.24, round: 0).Block(0.12, 0.1, 2.4, Oak, y: -0.34, round: 0));
    }, pitch: 90);

    /// <summary>
    /// Staves 0.22 wide on a circle of 0.5 have about 0.26 of room, so the fruit shows through the
    /// gaps. The steel screw runs from 0.9, the top of the fruit, through the crossbeam to 2.
    /// </summary>
    private static void Press(MeshBuilder m) => m
        .Turn(Limestone, 12, 0.04, (0.75, 0), (0.75, 0.3), (0, 0.3)).Turn(Ember, 12, 0, (0.48, 0.9), (0, 0.901))
        .Around(12, 0.5, stave => stave.Block(0.22, 0.7, 0.07, Oak, y: 0.3, round: 0.02)).Turn(Soot, 12, 0, (0.55, 0.72), (0.55, 0.8))
        .Pair(0.68, post => post.Block(0.16, 1.7, 0.2, Walnut)).Block(1.6, 0.2, 0.24, Walnut, y: 1.6).Block(0.12, 1.1, 0.12, Steel, y: 0.9)
        .Put(table => table.Slab(Pine, Oak), 1.9).Put(table => table.Slab(Pine, Oak), -1.9);

    /// <summary>A manger, the table behind it, and crates of what the orchard gives.</summary>
    private static MeshBuilder Bar(this MeshBuilder m)
    {
        m.Ashlar(1.5, 0.5, 0.7, Limestone).Block(1.6, 0.08, 0.8, Oak, y: 0.48).Block(1.3, 0.04, 0.52, Hay, y: 0.53, round: 0).Slab(Oak, Walnut, -1.35);
        // The table's top ends at 0.92; a cloth 0.03 thick laid at 0.9 shows 0.01 of itself and
        // cannot float.
        m.Put(cloth => cloth.Chequered(Lawn, 9, 4, 0.2), y: 0.9, z: -1.35).Put(Basket, 1.15, 0, 0, scale: 0.8);
        // Yaw -90 turns the creeper's front to -x: its z of 0.78 puts it just outside the manger's
        // left end at 0.75.
        m.Put(side => side.Creeper(0, 0.28, 0.78, 0.8, 0.5, White), yaw: -90);
        return m.Put(crate => crate.Crate(Lemon), 0.35, 0, -2.35, yaw: 6).Put(crate => crate.Crate(Ember), -0.5, 0, -2.3, yaw: -8);
    }

    private static void Crate(this MeshBuilder m, uint fruit)
    {
        m.Block(0.72, 0.34, 0.6, Pine, round: 0.02).Block(0.76, 0.08, 0.64, Oak, y: 0.26, round: 0.02);
        // Three across and two deep: i = 4 lands at x = 0, z = 0.12. The apples' centres at 0.4
        // sink them a little below the rim at 0.34.
        for (var i = 0; i < 6; i++) m.Apple(i % 3 * 0.22 - 0.22, 0.4, i / 3 * 0.24 - 0.12, 0.115, fruit);
    }

    /// <summary>An odd number of columns makes the pattern.</summary>
    private static void Chequered(this MeshBuilder m, uint color, int columns, int rows, double size)
    {
        // With 5 columns the second row begins at i = 5, which is odd and so white. Dividing by
        // 2.0 keeps the half step that centres an even count, 1.5 for 4 rows, whereas i / columns
        // must stay a whole number.
        for (var i = 0; i < columns * rows; i++)
            m.Block(size, 0.03, size, i % 2 == 0 ? color : White, (i % columns - (columns - 1) / 2.0) * size, 0, (i / columns - (rows - 1) / 2.0) * size, round: 0);
    }

    private static void Basket(MeshBuilder m) => m
        .Turn(Oak, 10, 0.03, (0.26, 0), (0.38, 0.4), (0.33, 0.4), (0, 0.36)).Around(5, 0.2, apple => apple.Apple(0, 0.44, 0, 0.12)).Apple(0, 0.56, 0, 0.12);

    /// <summary>
    /// Its foot is at the origin, so a recipe can lean it with a pitch; -18 tips the top towards
    /// -z, into the tree.
    /// </summary>
    private static void Ladder(MeshBuilder m)
    {
        m.Pair(0.24, side => side.Block(0.07, 2.3, 0.07, Pine, round: 0));
        // Starts at 1 to leave out a rung on the ground; the last is at 1.92, below the ends of
        // the 2.3 rails.
        for (var i = 1; i < 7; i++) m.Block(0.5, 0.05, 0.05, Pine, y: i * 0.32, round: 0);
    }

    private static void HoneyPot(MeshBuilder m) => m
        .Turn(Terracotta, 10, 0.1, (0.2, 0), (0.36, 0.3), (0.24, 0.58), (0.28, 0.64))
        .Turn(Gold, 10, 0.03, (0.3, 0.52), (0.29, 0.66), (0, 0.68))
        .Beam(0, 0.6, 0, 0.15, 1, 0, Pine, 0.06);

    /// <summary>A heap of them, and on top half of one that shows what is inside.</summary>
    private static void Melons(MeshBuilder m) =>
        m.Around(3, 0.31, melon => melon.Bead(0, 0.3, 0, 0.33, Melon)).Put(HalfMelon, y: 0.86, yaw: -90, pitch: 48);

    /// <summary>
    /// The cut face is at y = 0, looking up. Rind, white and flesh rise in steps of 0.005 while
    /// their radius shrinks from 0.46 to 0.42 and 0.37, so the lower ones remain visible as rings.
    /// </summary>
    private static void HalfMelon(MeshBuilder m) => m
        .Turn(Melon, 12, 0.05, (0, -0.42), (0.36, -0.26), (0.46, 0), (0, 0))
        .Turn(White, 12, 0, (0.42, 0.005), (0, 0.006)).Turn(Crimson, 12, 0, (0.37, 0.01), (0, 0.012))
        .Around(7, 0.22, pip => pip.Bead(0, 0.01, 0, 0.028, Dark));

    /// <summary>
    /// It hangs down from y = 0 to -0.52, so it must be raised by at least 0.52 times its scale:
    /// the melon slice at 0.75 needs 0.39 and gets 0.42. The flesh is thicker than the rind and so
    /// stands out from it.
    /// </summary>
    private static void Slice(MeshBuilder m) => m
        .Plate(Melon, 0.14, 0.03, (-0.55, 0), (0.55, 0), (0.42, -0.34), (0, -0.52), (-0.42, -0.34))
        .Plate(Crimson, 0.18, 0.03, (-0.45, 0.02), (0.45, 0.02), (0.34, -0.27), (0, -0.42), (-0.34, -0.27));

    private static void Skeps(MeshBuilder m)
    {
        m.Block(2.7, 0.12, 0.8, Oak, y: 0.4).Pair(1, leg => leg.Block(0.3, 0.4, 0.6, Limestone));
        for (var i = -1; i <= 1; i++)
            m.Put(skep =>
            {
                for (var ring = 0; ring < 5; ring++)
                {
                    // The cosine rounds the hive into a dome: 0.38, 0.36, 0.32, 0.25, 0.15. A
                    // sixth ring would have 0.05, less than the 0.06 taken off below, and its
                    // profile would cross the axis.
                    var radius = 0.38 * Math.Cos(ring * 0.29);
                    var y = ring * 0.14;
                    // A ring is 0.15 to 0.16 high but the next starts after 0.14, so no gap opens
                    // between them; every other one is a tenth darker.
                    skep.Turn(Shade(Hay, 1 - ring % 2 * 0.1), 10, 0.05, (radius - 0.05, y), (radius, y + 0.07), (radius - 0.06, y + 0.15), (0, y + 0.16));
                }
                skep.Bead(0, 0.1, 0.32, 0.08, Dark);
            }, i * 0.88, 0.52);
    }
}
