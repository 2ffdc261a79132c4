/*
 * Draws the props of the forest from a table that maps each name to a function on a MeshBuilder.
 * Larger or repeated parts, such as the wagon, the ladder, the tent cloth and the pier's posts,
 * are methods that the entries place with Put. Entries also borrow from Items, Parts, Carpentry
 * and Trees, so a change of size there shows here too. Some entries are meant to be set on the
 * same spot, such as the cart and its load or the tower and its key, and they agree only through
 * equal numbers.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What the forest holds, and the saw and the carts that work with its wood.</summary>
public static class Forest
{
    /// <summary>Metres from the ground to where one walks on a pier.</summary>
    public const float PierDeck = 0.4f;

    /// <summary>
    /// Heights that belong together are written out in each entry. The wagon's floor ends at 0.98
    /// and the load starts at 1; the tower's planks and its key both use 4.35. Move one and the
    /// other must follow. The names taken from other tables ("key", "mushrooms") are looked up only
    /// when the recipe runs, so a renamed entry throws then and not at start.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["saw"] = m => m
            .Block(3.3, 0.16, 1.4, Walnut, y: 0.75).Planking(3.4, 1.5, Oak, y: 0.95).Pair(1.3, legs => legs.Beam(0.2, 0, 0.7, 0, 0.8, 0.5, Walnut, 0.2).Beam(0.2, 0, -0.7, 0, 0.8, -0.5, Walnut, 0.2))
            .Put(blade => blade.Turn(Steel, 16, 0, (0, -0.03), (0.62, -0.03), (0.62, 0.03), (0, 0.03))
                .Around(12, 0.62, tooth => tooth.Block(0.12, 0.05, 0.14, White, y: -0.025, yaw: 45, round: 0)), y: 1.05, pitch: 90)
            .Put(Items.Log, -0.95, 0.95, 0.1, yaw: 90, scale: 1.7).Put(Items.Plank, 1.05, 0.95, 0.1, yaw: 90).Block(0.6, 0.7, 0.7, Brick, 0, 0.1, -0.55)
            .Put(posts => posts.Pair(1.6, post => post.Block(0.16, 2.3, 0.16, Walnut)), z: -0.8).Roof(3.7, 1, 0.35, Moss, y: 2.7, z: -0.8, rows: 2)
            .Put(Carpentry.StormLamp, 1.3, 2.3, -0.5).Put(dust => dust.Turn(Cut, 9, 0.1, (0.75, 0), (0.3, 0.16), (0, 0.26)), 0.2, 0, 0.25).Put(Carpentry.Broom, -1.75, 0, -0.75),
        ["wood_pile"] = m =>
        {
            // Five logs lie below and four above, shifted by 0.22 into the gaps: log 5 is at x =
            // -0.68 and y = 0.36. A log is 0.425 thick at this scale, so a step of 0.36 lets the
            // upper row sink between the lower ones. The remainder by 3 only staggers their ends.
            for (var i = 0; i < 9; i++) m.Put(Items.Log, -0.9 + i % 5 * 0.45 + i / 5 * 0.22, i / 5 * 0.36, 0.04 * (i % 3), scale: 1.25);
        },
        ["plank_pile"] = m => m // what was sawn lies on it; one sees it also while it is empty, and why nobody walks there
            .Block(1.3, 0.05, 0.14, Walnut, z: -0.7).Block(1.3, 0.05, 0.14, Walnut, z: 0.7)
            .Pair(0.66, side => side.Block(0.1, 0.75, 0.1, Oak, z: -0.7).Block(0.1, 0.75, 0.1, Oak, z: 0.7).Block(0.06, 0.08, 1.4, Pine, y: 0.6)),
        ["forest_cart"] = Wagon,
        ["forest_cart_load"] = m => m.Put(Items.Log, -0.42, 1, 0.1, scale: 2.1).Put(Items.Log, 0.36, 1, 0, scale: 2.1).Put(Items.Log, -0.03, 1.62, 0.05, scale: 2),
        ["garden_cart"] = m => m
            .Put(Wagon).Put(Parts.Flowers, 0, 1, 0.7, scale: 1.2).Put(Parts.Flowers, 0, 1, 0.1, scale: 1.2)
            .Put(posts => posts.Pair(0.85, post => post.Block(0.12, 1.9, 0.12, Cream)), 0, 1, -1.1).Awning(2, 2.4, 0.1, Sage, Cream, 2.9, -1.2),

        ["cage_floor"] = m => m // its low boards keep the rider out, and the horse in, until the last bars have fallen
            .Planking(2.7, 3.4, Shade(Walnut, 0.8)).Put(Parts.Straw, -0.6, 0, 0.9, scale: 0.55).Put(back => back.Bars(1.2).Block(2.6, 0.16, 0.2, Oak, y: 1.3), z: -1.6)
            .Pair(1.3, side => side.Block(0.24, 1.9, 0.24, Oak, 0, 0, 1.6).Block(0.24, 1.9, 0.24, Oak, 0, 0, -1.6))
            .Pair(1.24, side => side.Block(0.1, 0.24, 3, Oak, y: 0.05).Block(0.08, 0.24, 3, Walnut, y: 0.32))
            .Put(front => front.Block(2.4, 0.24, 0.1, Oak, y: 0.05).Block(2.4, 0.24, 0.08, Walnut, y: 0.32), z: 1.54),
        ["tower"] = m => m
            .Around(4, 1.75, leg => leg.Beam(0, 0, 0, 0, 4.2, -0.55, Oak, 0.28), 45)
            .Around(4, 1, side => side.Beam(-1.07, 1.8, 0.07, 0.88, 3.9, -0.12, Pine, 0.14).Beam(1.07, 1.8, 0.07, -0.88, 3.9, -0.12, Pine, 0.12))
            .Block(2.9, 0.2, 2.9, Walnut, y: 4.1).Planking(3, 3, Oak, y: 4.35)
            .Around(4, 1.4, side => side.Block(2.9, 0.14, 0.12, Pine, y: 5.05).Block(0.18, 2.5, 0.18, Oak, -1.38, 4.2).Block(2.8, 0.1, 0.08, Pine, y: 4.65))
            .Put(Ladder, 0, 0, 1.9, pitch: -10)
            .Put(ends => ends.Around(2, 1.4, end => end.Gable(2.9, 0.1, 1.1, Pine), 90), y: 6.65).Roof(3.6, 3.4, 1.3, Terracotta, y: 8.1, rows: 4)
            .Put(Carpentry.StormLamp, 1.1, 6.6, 1.45).Creeper(-1.1, 2.6, 1.15, 0.6, 3.6)
            .Put(flag => flag.Block(0.08, 1.1, 0.08, Cream).Plate(Honey, 0.05, 0.02, (0, 1.1), (0.75, 0.85), (0, 0.6)), y: 8),
        ["tower_key"] = m => m.Put(Items.Recipes["key"], 0, 4.35, 1.1, scale: 1.5).Around(6, 0.5, ray => ray.Block(0.05, 0.05, 0.3, Gold, 0, 4.95, 0.2, round: 0)),

        ["tent"] = m => m
            .Block(2.2, 0.08, 2.6, Plum, round: 0.03).Tube(0.1, 0.2, -0.9, 0.1, 0.2, 0.8, 0.18, 0.2, Sky).Melt(0.16).Put(Cloth, yaw: 90).Put(Cloth, yaw: -90)
            .Beam(0, 0, 1.5, 0, 2.45, 1.5, Walnut, 0.12).Beam(0, 0, -1.5, 0, 2.45, -1.5, Walnut, 0.12).Beam(0, 2.35, -1.8, 0, 2.35, 1.8, Walnut, 0.12),
        ["camp_fire"] = m => m
            .Around(8, 0.62, stone => stone.Bead(0, 0.08, 0, 0.2, Stone)).Around(4, 0.1, log => log.Beam(0, 0.38, 0, 0, 0.05, 0.42, Bark, 0.16))
            .Ball(0, 0.35, 0, 0.18, Terracotta, 60).Ball(0.02, 0.58, 0, 0.11, Honey, 90).Ball(0, 0.74, 0, 0.06, Gold, 120).Melt(0.09, 0.05),
        ["fallen_log"] = m => m
            .Put(log => log.Turn(Bark, 10, 0.08, (0, -1.6), (0.4, -1.6), (0.46, 0), (0.4, 1.6), (0, 1.6))
                .Turn(Cut, 10, 0.01, (0.32, 1.58), (0.32, 1.63), (0, 1.63)), y: 0.36, yaw: 90, pitch: 90)
            .Bead(0.3, 0.72, 0.05, 0.22, Moss).Bead(-0.6, 0.74, 0, 0.26, Moss).Put(Trees.Recipes["mushrooms"], -0.9, 0, 0.5),

        ["pier"] = m => m
            .Put(planks => { for (var i = 0; i < 9; i++) planks.Block(1.8, 0.1, 0.42, i % 2 == 0 ? Weathered : Pine, 0, PierDeck - 0.1, i * 0.46 - 0.4, yaw: i % 3 - 1); })
            .Put(Pile, -0.85, 0, 3.2).Put(Pile, 0.85, 0, 3.2).Put(Pile, -0.85, -0.2, 1.2).Put(Pile, 0.85, -0.2, 1.2),
        ["boat"] = Boat,
    };

    /// <summary>Three strakes a side, from the transom to the stem, which looks along +z.</summary>
    private static void Boat(MeshBuilder m)
    {
        (double Half, double Z)[] ribs = [(0.5, -1.4), (0.68, -0.5), (0.64, 0.4), (0.4, 1.15), (0.03, 1.7)];
        (double Share, uint Paint)[] strakes = [(0.78, Brick), (0.9, Terracotta), (1, Cream)];
        // Each strake runs through all five ribs in four beams a side, 24 beams in all. Its share
        // narrows the ribs towards the bottom: at the widest rib, 0.68, the lowest strake is 0.53
        // out and the top one the full 0.68. Each beam starts 0.02 behind its rib, so that it
        // overlaps the one before and no gap opens at the bend.
        foreach (var (row, (share, paint)) in strakes.Index())
            for (var rib = 0; rib < ribs.Length - 1; rib++)
                foreach (var side in (double[])[-share, share])
                    m.Beam(side * ribs[rib].Half, 0.1 + 0.17 * row, ribs[rib].Z - 0.02, side * ribs[rib + 1].Half, 0.1 + 0.17 * row, ribs[rib + 1].Z, paint, 0.09, 0.2, 0.02);
        // The pitch lays the outline flat, so its second number becomes z. Its half widths 0.4,
        // 0.54 and 0.5 follow the ribs times the lowest share, 0.78, and must change with them.
        // The oar's blade starts on the line of the shaft, at x = 1.1, and runs on past its end.
        m.Put(floor => floor.Plate(Walnut, 0.06, 0, (-0.4, -1.4), (-0.54, -0.5), (-0.5, 0.4), (0, 1.6), (0.5, 0.4), (0.54, -0.5), (0.4, -1.4)), y: 0.1, pitch: 90)
            .Block(1, 0.54, 0.09, Terracotta, z: -1.4).Block(1.2, 0.06, 0.3, Pine, 0, 0.36, -0.7).Block(1.15, 0.06, 0.3, Pine, 0, 0.36, 0.35)
            .Beam(-0.2, 0.62, -0.1, 1.4, 0.1, -0.7, Pine, 0.07).Beam(1.1, 0.2, -0.59, 1.6, 0.04, -0.78, Pine, 0.2, 0.04);
    }

    /// <summary>
    /// The open end and the two shafts look along +z, and the only end board closes the back. Both
    /// carts share this, so its floor height also carries the flowers and the posts of the garden
    /// cart.
    /// </summary>
    private static void Wagon(MeshBuilder m) => m
        .Block(1.7, 0.16, 2.9, Oak, y: 0.82).Pair(0.85, side => side.Block(0.1, 0.5, 2.9, Pine, y: 0.9, roll: -8)).Block(1.7, 0.5, 0.1, Pine, 0, 0.9, -1.42)
        .Beam(-0.3, 0.8, 1.4, -0.3, 0.6, 3, Walnut, 0.1).Beam(0.3, 0.8, 1.4, 0.3, 0.6, 3, Walnut, 0.1)
        .Pair(1.05, wheels => wheels.Put(Parts.Wheel, 0, 0, 0.95, scale: 0.95).Put(Parts.Wheel, 0, 0, -0.95, scale: 0.95));

    /// <summary>
    /// Leaned by 10 degrees at the tower, its 4.4 metres reach about 4.33 high, just under the
    /// planks at 4.35.
    /// </summary>
    private static void Ladder(MeshBuilder m)
    {
        m.Pair(0.35, side => side.Block(0.12, 4.4, 0.12, Pine));
        // Nine rungs from 0.4 to 4.0 stay below the top of the sides, and each is as long as the
        // sides are apart.
        for (var i = 0; i < 9; i++) m.Block(0.7, 0.09, 0.1, Oak, 0, 0.4 + 0.45 * i, round: 0);
    }

    /// <summary>
    /// One slope of the tent, which the recipe places twice, turned to either side. Leaning 29
    /// degrees, 2.75 metres of cloth rise about 2.4 and reach 1.33 inwards, which is nearly the
    /// 1.32 it starts from the middle, so the two slopes meet over the ridge pole. The stripe is a
    /// little longer and thicker than the cloth, so that it shows on both faces.
    /// </summary>
    private static void Cloth(MeshBuilder m) => m.Put(side => side.Block(3.4, 2.75, 0.1, Sage, round: 0.04)
            .Block(0.5, 2.77, 0.13, Cream, round: 0.04), 0, -0.03, 1.32, pitch: -29);

    /// <summary>
    /// The top is at 0.7, which is 0.3 above the deck. The inner pair is set 0.2 lower and shows
    /// only 0.1.
    /// </summary>
    private static void Pile(MeshBuilder m) => m.Block(0.2, 0.9, 0.2, Walnut, y: -0.2);
}
