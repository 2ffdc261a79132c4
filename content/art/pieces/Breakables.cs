/*
 * Builds breakable obstacles out of simple shapes. A caller looks a recipe up by name and runs it
 * on a MeshBuilder; nothing is drawn by the lookup itself, and what the recipe makes is left in
 * that builder alone. Parts that recur, such as chains, hoops and sacks, come from the private
 * helpers, which return nothing and are handed to Put or Pair to be moved, turned and scaled. Bars
 * is an extension that returns the builder, so it can stand in the middle of a chain.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.Brambles;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What the player's tool clears away in the first hours, whole and hurt; what is older and harder is in Ruins.cs. Named like the table of missions.</summary>
public static class Breakables
{
    /// <summary>
    /// The ending _hurt marks the damaged form of a name. There is none for roots, chained_door_2
    /// or chained_door_3, and the indexer throws on a missing key. A key written twice would
    /// quietly keep the later recipe. Runs of Ball and Tube are closed by Melt or Fluff before
    /// other shapes follow; keep that order in new recipes. Layers are set apart in depth so that
    /// their faces do not coincide: the crate's boards reach 0.35 + 0.07 = 0.42 from its middle,
    /// its corner posts 0.42 + 0.05 = 0.47.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["bramble_bush"] = m => m
            .Ball(0, 0.44, 0, 0.56, Bramble, 30).Ball(0.5, 0.32, 0.1, 0.42, Bramble, 30).Ball(-0.46, 0.35, 0.15, 0.44, Bramble, 30).Fluff(0.28, 0.1, 54, 0.34, 0.24)
            .Berries(0, 0.46, 0, 0.6).Put(high => high.Canes(4, 0.62, 0.6, 20), y: 0.62),
        ["bramble_bush_hurt"] = m => m
            .Tube(0, 0, 0, 0.3, 0.6, 0.1, 0.09, 0.05, Bark).Tube(0, 0, 0, -0.3, 0.7, 0, 0.09, 0.05, Bark).Melt(0.12, 0.02)
            .Ball(-0.25, 0.55, 0, 0.32, Bramble, 30).Ball(0.3, 0.4, 0.1, 0.26, Bramble, 30).Fluff(0.2, 0.06, 30, 0.3, 0.22).Berries(-0.25, 0.55, 0, 0.34),

        ["crate"] = m => m
            .Around(4, 0.35, side => side.Boards(0.84, 0.82, Walnut, y: 0.03)).Planking(0.83, 0.86, Oak, y: 0.87).Beam(-0.36, 0.88, -0.36, 0.36, 0.88, 0.36, Pine, 0.15, 0.08)
            .Around(4, 0.42, side => side.Block(0.14, 0.94, 0.1, Pine, -0.4).Block(0.74, 0.13, 0.08, Pine, y: 0.02).Block(0.74, 0.13, 0.08, Pine, y: 0.78)),
        ["crate_hurt"] = m => m
            .Block(0.84, 0.42, 0.84, Walnut, y: 0.03, round: 0).Block(0.9, 0.1, 0.14, Pine, y: 0.5, z: 0.42)
            .Block(0.14, 0.86, 0.1, Pine, -0.4, 0, 0.42).Block(0.14, 0.6, 0.1, Pine, 0.4, 0, 0.42, roll: 12).Block(0.14, 0.8, 0.1, Pine, -0.4, 0, -0.42)
            .Block(0.8, 0.1, 0.22, Oak, 0.2, 0.5, -0.1, yaw: 25, roll: 22).Block(0.7, 0.08, 0.2, Oak, 0.5, 0, 0.75, yaw: -30),

        ["barrel"] = m => m
            .Turn(Oak, 12, 0.12, (0, 0), (0.33, 0), (0.44, 0.5), (0.33, 1), (0, 1)).Turn(Pine, 12, 0.02, (0.28, 0.98), (0.27, 1.03), (0, 1.03))
            .Put(Hoop, y: 0.2).Put(Hoop, y: 0.68),
        ["barrel_hurt"] = m => m
            .Put(half => half.Turn(Oak, 12, 0.1, (0, 0), (0.33, 0), (0.44, 0.5), (0.4, 0.72)).Turn(Walnut, 12, 0.05, (0.4, 0.72), (0.3, 0.6), (0, 0.4)).Put(Hoop, y: 0.2), roll: 10)
            .Block(0.16, 0.06, 0.9, Oak, 0.62, 0, 0.2, yaw: 30).Block(0.16, 0.06, 0.7, Oak, -0.5, 0, 0.4, yaw: -50),

        ["rock"] = m => m.Crag(-0.15, -0.05, 0.62, 0.86, Stone).Crag(0.52, 0.2, 0.38, 0.5, Weathered).Crag(0.05, 0.56, 0.25, 0.3, Slate),
        ["rock_hurt"] = m => m
            .Crag(-0.35, 0, 0.42, 0.55, Stone).Crag(0.4, 0.1, 0.34, 0.4, Slate).Crag(0.05, 0.55, 0.2, 0.2, Stone).Crag(0.1, -0.5, 0.18, 0.2, Weathered),

        ["log_pile"] = m => m.Put(Items.Log, -0.34, 0.02, 0, scale: 1.7).Put(Items.Log, 0.34, 0.02, 0.05, scale: 1.7).Put(Items.Log, 0, 0.56, -0.03, scale: 1.7),
        ["log_pile_hurt"] = m => m.Put(Items.Log, -0.3, 0.02, 0, yaw: 12, scale: 1.6).Put(Items.Log, 0.45, 0.02, 0.1, yaw: -30, scale: 1.2),

        ["old_fence"] = m => m.Pickets(6, gap: 1).Bead(-0.35, 0.1, 0.2, 0.2, Moss),
        ["old_fence_hurt"] = m => m
            .Block(0.2, 0.55, 0.18, Weathered, -0.7, -0.05, roll: 14).Block(0.18, 0.7, 0.18, Weathered, 0.65, -0.05, roll: -24)
            .Beam(-0.8, 0.1, 0.3, 0.7, 0.12, -0.2, Oak, 0.18, 0.08).Beam(-0.6, 0.3, 0.1, 0.5, 0.06, 0.4, Weathered, 0.08, 0.16),

        ["board_barrier"] = m => m
            .Pair(0.5, Trestle).Beam(-0.7, 0.95, 0, 0.7, 0.95, 0, Cream, 0.12, 0.26).Beam(-0.68, 0.5, 0.02, 0.68, 0.44, 0, Oak, 0.1, 0.2)
            .Pair(0.48, Stripe).Put(Stripe).Put(NoEntry, 0, 1.32, 0.05, pitch: -25, scale: 0.75),
        ["board_barrier_hurt"] = m => m
            .Put(Trestle, -0.5, roll: 8).Put(Trestle, 0.5, 0.1, 0, roll: 60)
            .Beam(-0.7, 0.9, 0, 0.2, 0.4, 0.1, Cream, 0.12, 0.26).Beam(0, 0.1, 0.4, 0.8, 0.08, 0, Oak, 0.2, 0.1).Put(NoEntry, 0.1, 0.2, 0.5, pitch: -80, yaw: 20, scale: 0.75),

        ["nailed_board"] = m => m
            .Block(0.34, 2.2, 0.1, Weathered, -0.06, 0, 0, roll: 4).Block(0.72, 0.24, 0.1, Oak, 0.02, 0.55, 0.08, roll: -12).Block(0.7, 0.24, 0.1, Oak, 0, 1.45, 0.08, roll: 9)
            .Bead(-0.08, 0.68, 0.15, 0.05, Iron).Bead(-0.06, 1.56, 0.15, 0.05, Iron),
        ["nailed_board_hurt"] = m => m
            .Block(0.34, 1.1, 0.1, Weathered, -0.06, 0, 0, roll: 10).Block(0.72, 0.24, 0.1, Oak, 0.02, 0.55, 0.08, roll: -38).Block(0.34, 0.1, 0.9, Weathered, 0.2, 0, 0.5, yaw: 40),

        ["chained_door"] = m => m
            .Block(1.1, 0.3, 0.1, Weathered, 0, 0.5, roll: 5).Block(1.1, 0.3, 0.1, Oak, 0, 1.9, roll: -6)
            .Put(Chain, 0, 1.25, 0.1, roll: 38).Put(Chain, 0, 1.25, 0.12, roll: -38).Put(Parts.Lock, 0, 0.95, 0.18, scale: 0.9),
        ["chained_door_2"] = m => m
            .Block(1.1, 0.3, 0.1, Oak, 0, 0.7, roll: -14).Block(1.1, 0.26, 0.1, Weathered, 0, 1.6, roll: 10)
            .Put(Chain, 0, 1.2, 0.1, roll: 10).Put(Chain, 0, 2.1, 0.1, roll: -8),
        ["chained_door_3"] = m => m
            .Beam(-0.45, 0.3, 0, 0.45, 2.2, 0, Weathered, 0.1, 0.28).Beam(0.45, 0.3, 0.06, -0.45, 2.2, 0.06, Oak, 0.1, 0.28)
            .Put(Chain, 0, 1.15, 0.14, roll: -12).Creeper(0.3, 0.6, 0.12, 0.5, 1),
        ["chained_door_hurt"] = m => m
            .Block(1.1, 0.3, 0.1, Weathered, 0, 0.5, roll: 24).Put(Chain, 0.05, 0.9, 0.12, roll: 70).Put(Parts.Lock, 0.1, 0, 0.5, yaw: 30, pitch: -70),

        ["cage"] = m => m // low enough for its horse to be seen over it
            .Bars(1.2).Block(2.6, 0.2, 0.2, Oak, y: 0.2).Block(2.6, 0.16, 0.2, Oak, y: 1.3).Put(Parts.Lock, 0, 0.6, 0.14),
        ["cage_hurt"] = m => m
            .Bars(1.2, 2).Block(2.6, 0.2, 0.2, Oak, y: 0.2).Beam(-1.2, 1.4, 0, 0.7, 0.7, 0.1, Oak, 0.2).Beam(0.2, 0.3, 0, 0.5, 1.5, 0.5, Iron, 0.07, round: 0)
            .Beam(1.1, 0.1, 0, 1.4, 0.12, 1.5, Iron, 0.07, round: 0),

        ["broken_cart"] = m => m
            .Put(bed => bed.Block(1.3, 0.14, 1.5, Oak, y: 0.45).Block(0.1, 0.4, 1.5, Pine, 0.62, 0.52).Block(1.3, 0.4, 0.1, Pine, 0, 0.52, -0.7), roll: 17)
            .Put(Parts.Wheel, 0.78, 0, 0.1, scale: 0.9).Put(Parts.Wheel, -0.7, 0.1, 0.6, roll: 82, scale: 0.8).Beam(0.2, 0.6, 0.7, 0.5, 0.05, 1.6, Walnut, 0.1),
        ["broken_cart_hurt"] = m => m
            .Block(1.2, 0.12, 0.7, Oak, 0, 0.1, 0, yaw: 20, roll: 10).Block(0.3, 0.1, 1.2, Pine, 0.5, 0.05, 0.4, yaw: -40).Put(Parts.Wheel, -0.5, 0.1, 0.3, roll: 82, scale: 0.8),

        ["camp_junk"] = m => m
            .Block(0.7, 0.42, 0.5, Oak, -0.25, 0, -0.1, yaw: 15).Block(0.74, 0.1, 0.54, Pine, -0.22, 0.4, -0.1, yaw: 15, roll: 8)
            .Tube(-0.1, 0.18, 0.48, 0.6, 0.18, 0.3, 0.19, 0.19, Sky).Melt(0.14)
            .Turn(Iron, 10, 0.03, (0, 0.5), (0.17, 0.5), (0.2, 0.74), (0.17, 0.74), (0.15, 0.6)).Put(Items.Log, 0.55, 0, -0.25, yaw: 50),
        ["camp_junk_hurt"] = m => m
            .Block(0.6, 0.1, 0.5, Oak, -0.3, 0, 0, yaw: 30).Block(0.6, 0.1, 0.3, Pine, 0.1, 0.06, -0.2, yaw: -20, roll: 12)
            .Turn(Iron, 10, 0.03, (0, 0.1), (0.17, 0.1), (0.2, 0.3), (0.17, 0.3), (0.15, 0.2)).Put(Items.Log, 0.4, 0, 0.2, yaw: 70),

        ["feed_sack"] = m => m.Put(Sack, -0.2, 0, -0.1, yaw: 10).Put(Sack, 0.3, 0.22, 0.1, yaw: 200, pitch: 82, scale: 0.9),
        ["feed_sack_hurt"] = m => m
            .Tube(-0.1, 0.12, 0, 0.2, 0.14, 0.1, 0.24, 0.16, Fixed(0xD8B48A)).Ball(0.42, 0.06, 0.2, 0.24, Honey).Ball(0.1, 0.05, 0.4, 0.2, Honey).Melt(0.13, 0.05),

        ["hay_heap"] = m => m.Put(OtherShapes.Stalks, -0.1, scale: 0.9).Put(OtherShapes.Stalks, 0.3, 0, 0.15, yaw: 50, scale: 0.6),
        ["hay_heap_hurt"] = m => m.Put(OtherShapes.Stalks, -0.15, scale: 0.5).Put(Parts.Straw, scale: 0.6),

        ["thorn_hedge"] = m => m
            .Tube(-0.5, 0.4, 0, 0.5, 0.45, 0, 0.4, 0.42, Thorns, 15).Tube(-0.35, 0.85, 0, 0.3, 0.9, 0, 0.28, 0.3, Thorns, 20).Fluff(0.3, 0.08, 60, 0.3, 0.18)
            .Put(Spikes).Put(Spikes, yaw: 180).Fruit(-0.35, 0.8, 0, 0.4, 5, 0.07, Brick).Fruit(0.35, 0.8, 0, 0.42, 5, 0.07, Brick),
        ["thorn_hedge_hurt"] = m => m
            .Tube(-0.4, 0, 0, -0.1, 0.6, 0, 0.08, 0.05, Bark).Tube(0.3, 0, 0.1, 0.45, 0.7, 0, 0.08, 0.05, Bark).Melt(0.12, 0.02)
            .Ball(-0.2, 0.5, 0, 0.3, Thorns, 20).Ball(0.4, 0.45, 0, 0.22, Thorns, 20).Fluff(0.2, 0.05, 24, 0.3, 0.18).Put(Spikes, y: -0.25, scale: 0.7),

        ["roots"] = m => m
            .Tube(-1.3, 0, 0, -0.3, 0.9, 0.1, 0.2, 0.13, Bark).Tube(-0.3, 0.9, 0.1, 1.2, 0, 0.2, 0.13, 0.17, Bark)
            .Tube(-0.9, 0, 0.5, 0.4, 0.6, 0, 0.15, 0.1, Bark).Tube(0.4, 0.6, 0, 1.4, 0.5, -0.3, 0.1, 0.06, Bark).Tube(0, 0, -0.4, -0.8, 0.7, 0, 0.14, 0.08, Bark)
            .Melt(0.17, 0.04)
            .Ball(-0.5, 0.9, 0.1, 0.26, Moss, 20).Ball(0.9, 0.5, 0, 0.22, Moss, 20).Fluff(0.18, 0.04, 24, 0.22, 0.16),
    };

    /// <summary>
    /// Four thorns that start within the hedge and all lean out towards +z, so one call covers only
    /// one side. The whole hedge therefore puts them twice, the second time with a yaw of 180; the
    /// hurt one puts them once, lower and smaller.
    /// </summary>
    private static void Spikes(MeshBuilder m) => m
        .Beam(-0.4, 0.8, 0.2, -0.62, 1.08, 0.5, Cut, 0.06, round: 0).Beam(0, 0.9, 0.2, 0.06, 1.2, 0.55, Cut, 0.06, round: 0)
        .Beam(0.45, 0.7, 0.25, 0.72, 0.95, 0.5, Cut, 0.06, round: 0).Beam(0.15, 0.5, 0.35, 0.1, 0.6, 0.74, Cut, 0.06, round: 0);

    /// <summary>
    /// A straight chain along x with its middle at the origin, so that a roll in Put slants it
    /// about its middle. Where two cross in chained_door they lie at z 0.1 and 0.12, which keeps
    /// their links out of one plane.
    /// </summary>
    private static void Chain(MeshBuilder m)
    {
        // Even links are seen broad and odd ones edge on. The test is for == 0 because -3 % 2 is
        // -1 in C#, so a test for 1 would miss the odd links on the left. Neighbours are 0.17
        // apart but reach 0.12 + 0.08 = 0.20 towards each other, so they overlap by 0.03 and leave
        // no gap.
        for (var i = -3; i <= 3; i++) m.Block(i % 2 == 0 ? 0.24 : 0.16, i % 2 == 0 ? 0.12 : 0.07, i % 2 == 0 ? 0.06 : 0.12, i % 2 == 0 ? Steel : Iron, i * 0.17, 0, round: 0.02);
    }

    /// <summary>
    /// A body that narrows upward and a mouth that widens again, with the neck between them left to
    /// Melt. The tie is turned after Melt, so that it stays a shape of its own around the neck at
    /// 0.74 to 0.82. The cloth's colour is written out twice here and once more in feed_sack_hurt;
    /// change all three together.
    /// </summary>
    private static void Sack(MeshBuilder m) => m
        .Tube(0, 0.26, 0, 0, 0.56, 0, 0.31, 0.22, Fixed(0xD8B48A)).Tube(0, 0.78, 0, 0, 0.92, 0, 0.08, 0.16, Fixed(0xD8B48A)).Melt(0.15, 0.04)
        .Turn(Terracotta, 8, 0.02, (0.12, 0.74), (0.13, 0.82)).Put(Parts.Horseshoe, 0, 0.42, 0.28, pitch: -8, scale: 0.28);

    /// <summary>Upright iron bars, the first <paramref name="count"/> of five, from -half to half.</summary>
    public static MeshBuilder Bars(this MeshBuilder m, double half, int count = 5)
    {
        // Bars stand half of half apart: for 1.2 they are at -1.2, -0.6, 0, 0.6 and 1.2, and a
        // count of 2 leaves the two on the left. Since half is a double and is multiplied first,
        // no step is lost to whole-number division. A count above 5 would run past the right edge,
        // and 0 draws nothing. A bar ends at 0.2 + 1.5 = 1.7, just inside its knob.
        for (var i = -2; i < count - 2; i++) m.Block(0.07, 1.5, 0.07, Iron, half * i / 2, 0.2, round: 0).Bead(half * i / 2, 1.72, 0, 0.08, Steel);
        return m;
    }

    /// <summary>
    /// Shaped to the barrel, with the same 12 sides. At height 0.2 the barrel's radius is 0.33 +
    /// 0.11 * 0.2 / 0.5 = 0.374, just within the hoop's lower edge of 0.38. If the barrel's outline
    /// changes, this one has to follow.
    /// </summary>
    private static void Hoop(MeshBuilder m) => m.Turn(Iron, 12, 0.02, (0.38, 0), (0.42, 0.01), (0.44, 0.1), (0.4, 0.11));

    /// <summary>
    /// Two legs that spread along z and meet at x = 0, 1.1 up. The barrier's upper board lies at
    /// 0.95, just below that point, and hides where they join.
    /// </summary>
    private static void Trestle(MeshBuilder m) => m.Beam(0, 0, 0.42, 0, 1.1, 0, Oak, 0.14).Beam(0, 0, -0.42, 0, 1.1, 0, Oak, 0.14);

    /// <summary>
    /// Already at the height of the barrier's cream board, so it is put without a y. It is 0.15
    /// deep against the board's 0.12 and so stands out by 0.015 in front and behind.
    /// </summary>
    private static void Stripe(MeshBuilder m) => m.Block(0.26, 0.28, 0.15, Terracotta, 0, 0.82, roll: 14, round: 0);

    /// <summary>
    /// The disc is turned around the y axis, and the pitch of 90 brings its flat top round to +z.
    /// The bar is added outside that Put, in upright coordinates; it reaches z = 0.08 + 0.04 =
    /// 0.12, in front of the disc's face at 0.09. A negative pitch on the whole sign tips its face
    /// upward.
    /// </summary>
    private static void NoEntry(MeshBuilder m) => m.Put(disc => disc.Turn(Brick, 14, 0.04, (0.42, 0), (0.42, 0.09), (0, 0.09)), pitch: 90)
        .Block(0.56, 0.15, 0.08, Cream, 0, -0.07, 0.08);
}
