/*
 * Holds a table of recipes, each of which draws one scene piece into a MeshBuilder. PieceArt runs
 * them, several at once and each with a builder of its own, and its ShapesOf finds the _2 and _3
 * entries by counting up from 2 until a name is missing. Many recipes start from a finished piece,
 * fetched through Of, and turn, shrink or overgrow it; others are put together from blocks, tubes
 * and the small helpers below the table. The loops in those helpers use remainders of the index
 * instead of random numbers, so their shapes come out the same each time.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.Brambles;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The second and third shape of what is cleared away, so that no heap is one thing many times; and the weeds that all of it lies in.</summary>
public static class OtherShapes
{
    private static readonly uint Weed = Fixed(0x6F9A4C), Ivy = Fixed(0x4F7F4A), Rust = Fixed(0xB8744F), Sacking = Fixed(0xD8B48A);

    /// <summary>
    /// A key written twice here would silently replace its first entry, because the indexer
    /// assigns. A name that another group in PieceArt also uses fails instead, when all meshes are
    /// added to one dictionary. Number the shapes without a gap: if x_2 were missing, ShapesOf
    /// would stop before x_3. Since recipes run in parallel, they must write to nothing but the
    /// builder they are given.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        // The longer something has lain there, the better it is guarded.
        ["weeds_1"] = m => m.Put(Blades),
        ["weeds_2"] = m => m.Put(Blades).Around(2, 0.62, Thistle, 70),
        ["weeds_3"] = m => m.Put(Blades).Around(5, 0.52, ivy => ivy.Overgrowth(0, 0.08, 0, 0.7, 0.3)).Around(2, 0.55, Briar, 70),

        // Climbs over what waits for later than others that look like it.
        ["weeds_for_later"] = m => m.Around(5, 0.46, side => side
            .Creeper(0, 0.5, 0, 0.62, 0.9, GardenColors.Violet)
            .Overgrowth(0, 0.05, 0.1, 0.6, 0.3, GardenColors.Violet)),

        ["bramble_bush_2"] = m => m
            .Tube(0, 0.35, 0, 0.1, 0.95, 0, 0.46, 0.3, Bramble, 30).Ball(-0.42, 0.26, 0.2, 0.34, Bramble, 30).Fluff(0.26, 0.1, 52, 0.32, 0.22)
            .Berries(0.05, 0.7, 0, 0.46).Canes(3, 0.8, 1.35, 50),
        ["bramble_bush_3"] = m => m
            .Tube(-0.45, 0.26, -0.1, 0.45, 0.3, 0.1, 0.38, 0.42, Bramble, 30).Ball(0, 0.3, 0.35, 0.34, Bramble, 30).Fluff(0.26, 0.1, 50, 0.32, 0.22)
            .Berries(-0.35, 0.28, 0, 0.43).Berries(0.35, 0.3, 0.1, 0.46).Canes(5, 0.85, 0.95),

        ["crate_2"] = m => m.Put(Of("crate"), -0.08, scale: 0.78).Put(Of("crate"), 0.04, 0.72, 0.02, yaw: 32, scale: 0.52),
        ["crate_3"] = m => m
            .Block(0.96, 0.44, 0.66, Walnut, y: 0.03, round: 0).Block(0.84, 0.06, 0.54, Dark, y: 0.43, round: 0)
            .Around(2, 0.34, side => side.Block(1.04, 0.14, 0.06, Weathered, y: 0.06).Block(1.04, 0.14, 0.06, Weathered, y: 0.34))
            .Block(1, 0.06, 0.66, Pine, 0, 0.6, -0.3, pitch: -48).Put(Parts.Horseshoe, 0.1, 0.5, 0.08, pitch: -70, scale: 0.4),

        ["barrel_2"] = m => m.Put(Of("barrel"), 0.5, 0.42, roll: 90),
        ["barrel_3"] = m => m.Put(Of("barrel"), scale: 0.8).Ball(0, 0.86, 0, 0.24, Ivy, 20).Ball(0.28, 0.6, 0.14, 0.16, Ivy, 20).Fluff(0.16, 0.05, 24, 0.2, 0.15),

        ["rock_2"] = m => m.Crag(0.05, 0, 0.48, 1.15, Slate).Crag(-0.4, 0.25, 0.3, 0.36, Stone),
        ["rock_3"] = m => m.Block(1.2, 0.4, 0.9, Stone, yaw: 10, round: 0.16).Block(0.8, 0.3, 0.64, Weathered, 0.1, 0.36, yaw: 44, roll: 7, round: 0.13).Put(Toadstools, -0.45, 0.36, 0.25),

        ["log_pile_2"] = m => m.Put(Items.Log, -0.2, 0.02, 0, yaw: 14, scale: 1.7).Put(Items.Log, 0.14, 0.42, 0, yaw: 80, roll: 8, scale: 1.5).Put(Toadstools, 0.5, 0, 0.4),
        ["log_pile_3"] = m => m
            .Turn(Bark, 10, 0.08, (0.56, 0), (0.42, 0.2), (0.4, 0.7), (0, 0.7)).Turn(Cut, 10, 0.02, (0.35, 0.69), (0.34, 0.73), (0, 0.73)).Put(Items.Log, 0.55, 0, 0.1, yaw: 10, scale: 1.1),

        ["old_fence_2"] = m => m.Pickets(5, gap: 2).Put(Of("weeds_1"), 0.4, scale: 0.6),
        ["old_fence_3"] = m => m.Put(leaning => leaning.Pickets(6, gap: 4), pitch: 12).Ball(-0.6, 0.85, 0.15, 0.24, Ivy, 20).Ball(-0.7, 0.35, 0.1, 0.28, Ivy, 20).Fluff(0.17, 0.05, 30, 0.2, 0.15),

        ["board_barrier_2"] = m => m.Posts(0.55, 1.25).Beam(-0.7, 0.3, 0.1, 0.7, 1.05, 0.1, Pine, 0.07, 0.24).Beam(-0.7, 1.05, 0.16, 0.7, 0.3, 0.16, Weathered, 0.07, 0.24),
        ["board_barrier_3"] = m => m.Posts(0.55, 1.1).Beam(-0.72, 0.95, 0.1, 0.72, 0.86, 0.1, Terracotta, 0.07, 0.24).Beam(-0.7, 0.55, 0.1, 0.72, 0.6, 0.1, Cream, 0.07, 0.24)
            .Beam(-0.7, 0.28, 0.1, 0.6, 0.12, 0.14, Weathered, 0.07, 0.2),

        ["nailed_board_2"] = m => m.Put(Of("nailed_board"), 0, 2.1, roll: 180, scale: 0.95),
        ["nailed_board_3"] = m => m.Block(0.3, 1.9, 0.1, Oak, 0.04, roll: -5).Block(0.76, 0.26, 0.1, Weathered, 0, 1, 0.08, roll: 28).Bead(0.02, 1.14, 0.15, 0.05, Iron),

        ["camp_junk_2"] = m => m.Put(Of("barrel_hurt"), scale: 0.75).Put(Parts.Wheel, 0.35, 0, -0.2, yaw: 70, roll: 18, scale: 0.7),
        ["camp_junk_3"] = m => m.Tube(-0.4, 0.2, 0, 0.4, 0.2, 0.1, 0.22, 0.22, Terracotta).Tube(-0.2, 0.52, 0, 0.3, 0.5, -0.1, 0.16, 0.16, Sage).Melt(0.13).Put(Of("crate"), 0.1, 0, -0.45, yaw: 20, scale: 0.5),

        ["feed_sack_2"] = m => m.Tube(-0.3, 0.18, 0, 0.3, 0.18, 0, 0.24, 0.24, Sacking).Melt(0.14).Tube(0, 0.52, -0.28, 0.05, 0.52, 0.28, 0.22, 0.22, Weathered).Melt(0.14),
        ["feed_sack_3"] = m => m.Turn(Sacking, 10, 0.1, (0, 0), (0.38, 0), (0.36, 0.5), (0.42, 0.58), (0.3, 0.56)).Turn(Honey, 10, 0.05, (0.32, 0.52), (0, 0.68)).Beam(0, 0.6, 0, 0.3, 0.95, 0.1, Oak, 0.06),

        ["hay_heap_2"] = m => m.Block(0.95, 0.46, 0.6, Palette.Straw, round: 0.1).Pair(0.24, twine => twine.Block(0.04, 0.48, 0.62, Walnut, round: 0)).Put(Stalks, 0.4, 0.1, scale: 0.6).Put(Stalks, -0.4, 0.1, scale: 0.55),
        ["hay_heap_3"] = m => m.Put(Stalks).Beam(0.1, 0.3, 0, 0.45, 1.4, 0.1, Oak, 0.06).Put(Parts.Straw, scale: 0.6),

        ["thorn_hedge_2"] = m => m.Put(Of("thorn_hedge"), scale: 0.9).Canes(3, 0.8, 1.4),
        ["thorn_hedge_3"] = m => m.Tube(-0.45, 0.5, 0, 0.45, 0.35, 0, 0.48, 0.36, Thorns, 15).Fluff(0.28, 0.08, 50, 0.3, 0.18).Canes(2, 0.7, 1.25, 70).Around(5, 0.4, hip => hip.Bead(-0.1, 0.8, 0, 0.07, Brick)),

        ["rusty_pipe_2"] = m => m.Put(Of("rusty_pipe_hurt"), scale: 1.2).Put(drum => drum.Turn(Rust, 10, 0.05, (0, 0), (0.28, 0), (0.28, 0.75), (0, 0.75)), 0.1, 0, -0.1, roll: 10),
        ["rusty_pipe_3"] = m => m.Tube(-0.45, 0, 0, -0.45, 0.7, 0, 0.13, 0.13, Rust).Tube(-0.45, 0.7, 0, 0.4, 0.7, 0, 0.13, 0.13, Rust).Tube(0.4, 0.7, 0, 0.5, 0, 0.2, 0.13, 0.13, Rust).Melt(0.1).Bead(0, 0.72, 0, 0.19, Brick),

        ["stone_heap_2"] = m => m.Block(0.9, 0.32, 0.8, Slate, round: 0.12).Block(0.7, 0.3, 0.6, Stone, 0.04, 0.3, yaw: 30, round: 0.12).Block(0.44, 0.28, 0.4, Weathered, 0, 0.58, yaw: 70, round: 0.11).Bead(0, 0.95, 0, 0.14, Slate),
        ["stone_heap_3"] = m => m.Put(stone => stone.Turn(Stone, 12, 0.05, (0.12, 0), (0.52, 0), (0.52, 0.22), (0.12, 0.22), (0.12, 0)), 0, 0.22, pitch: 28).Put(Of("stone_heap_hurt"), 0, 0, -0.2),

        ["old_wall_2"] = m => m.Put(Of("old_wall"), yaw: 180).Ball(0.2, 0.9, 0.1, 0.26, Ivy, 15).Ball(0.3, 0.45, 0.24, 0.22, Ivy, 15).Fluff(0.17, 0.05, 30, 0.2, 0.15),
        ["old_wall_3"] = m => m.Block(1.08, 0.4, 0.5, Weathered, round: 0.07).Block(0.5, 0.36, 0.48, Stone, -0.28, 0.38, round: 0.07).Block(0.54, 0.36, 0.46, Slate, 0.27, 0.38, round: 0.07).Block(1.1, 0.14, 0.58, Stone, 0, 0.74, roll: 3),

        ["iron_fence_2"] = m => m.Put(Of("iron_fence"), pitch: 10).Ball(0.2, 0.9, 0.15, 0.22, Ivy, 20).Ball(0.3, 0.4, 0.08, 0.24, Ivy, 20).Fluff(0.16, 0.05, 28, 0.2, 0.15),
        ["iron_fence_3"] = m => m.Put(Of("iron_fence"), yaw: 180, scale: 0.9).Block(0.36, 1.25, 0.36, Stone, 0.4).Block(0.46, 0.12, 0.46, Slate, 0.4, 1.25).Bead(0.4, 1.5, 0, 0.15, Stone),

        ["iron_scrap_2"] = m => m.Put(Of("iron_scrap_hurt")).Put(Parts.Wheel, 0, 0, 0, yaw: 30, roll: 25, scale: 0.85),
        ["iron_scrap_3"] = m => m.Put(tub => tub.Turn(Steel, 10, 0.04, (0, 0), (0.34, 0), (0.46, 0.5), (0.4, 0.5), (0.3, 0.08), (0, 0.08)), 0, 0.1, pitch: 25).Put(Of("rusty_pipe_hurt"), 0, 0.3, roll: 25, scale: 0.8),

        ["driftwood_2"] = m => m.Put(Of("driftwood"), yaw: 180, scale: 0.8).Put(Of("driftwood_hurt"), 0, 0.2, yaw: 60),
        ["driftwood_3"] = m => m.Put(Items.Log, yaw: 90, scale: 1.6).Put(Toadstools, 0.1, 0.42).Put(Of("driftwood_hurt"), 0, 0, 0.35),

        ["rotten_shed_2"] = m => m // a wall that still stands, and the boards that have fallen from it
            .Put(wall => wall.Boards(1.5, 1.5, Weathered).Block(0.66, 0.6, 0.2, Cream, 0.1, 0.7).Block(0.5, 0.44, 0.22, Dark, 0.1, 0.78, round: 0), z: -0.35, pitch: -10, roll: -5)
            .Beam(-0.6, 0.05, 0.6, -0.4, 1.1, -0.3, Oak, 0.26, 0.06).Beam(-0.7, 0.1, 0.2, 0.75, 0.3, 0.45, Weathered, 0.28, 0.06).Beam(0.6, 0.05, 0.7, 0.1, 0.45, -0.2, Pine, 0.24, 0.06)
            .Creeper(0.55, 0.8, -0.3, 0.6, 1.4),
        ["rotten_shed_3"] = m => m.Posts(0.65, 1.3).Block(1.4, 0.9, 0.1, Weathered, 0, 0, -0.45)
            .Put(roof => roof.RottenRoof(1.6, 1.2), 0, 1.05, -0.15, pitch: -22, roll: 6).Put(Of("crate_3"), scale: 0.7),

        ["broken_cart_2"] = m => m.Put(Of("broken_cart"), 0, 0, 0, yaw: 180, scale: 0.9).Put(Of("feed_sack_2"), 0, 0.5, scale: 0.7),
        ["broken_cart_3"] = m => m.Block(1.2, 0.14, 1.3, Weathered, y: 0.4, pitch: 12).Pair(0.56, side => side.Block(0.1, 0.42, 1.2, Oak)).Put(Parts.Wheel, 0.3, 0.35, 0, roll: 20, scale: 0.75),

        ["wrecked_coach_2"] = m => m // what the coach has lost: its luggage, and an axle
            .Put(Trunk, -0.1, 0, 0.3, yaw: 15).Put(Trunk, 0.15, 0, -0.65, yaw: -25, scale: 0.85).Put(Trunk, 0, 0.66, -0.1, yaw: 70, roll: 8, scale: 0.7)
            .Put(box => box.Turn(Rose, 12, 0.03, (0.3, 0), (0.3, 0.34), (0, 0.34)).Turn(Cream, 12, 0, (0.31, 0.22), (0.31, 0.3)), 0.55, 0, 1.05, roll: 10),
        ["wrecked_coach_3"] = m => m
            .Put(axle => axle.Pair(0.8, Parts.Wheel).Beam(-0.8, 0.55, 0, 0.8, 0.55, 0, Iron, 0.12), yaw: 20, roll: 6, scale: 1.15)
            .Put(door => door.Block(0.8, 1.3, 0.1, Plum).Block(0.55, 0.45, 0.12, Dark, y: 0.7, round: 0).Put(Parts.Horseshoe, 0, 0.36, 0.06, scale: 0.4), 0.2, 0, 0.9, pitch: -48, yaw: 20),

        ["storm_tree_2"] = m => m.Put(Of("storm_tree"), yaw: 180, scale: 0.92).Put(Toadstools, 0.6, 0.55),
        ["storm_tree_3"] = m => m.Put(Of("storm_tree_hurt"), scale: 1.1).Turn(Bark, 8, 0.04, (0.4, 0), (0.28, 0.25), (0.26, 0.9), (0.1, 1.25), (0, 0.85)),
    };

    /// <summary>
    /// Looks the piece up when the recipe runs, first in Breakables, then in Ruins, then in this
    /// table, so entries can build on each other: rotten_shed_3 uses crate_3. The earlier table
    /// wins if two hold the name. A name that none of them has throws KeyNotFoundException at the
    /// last lookup, and a recipe that reached itself this way would recurse without end.
    /// </summary>
    private static Recipe Of(string piece) => m => (Breakables.Recipes.GetValueOrDefault(piece) ?? Ruins.Recipes.GetValueOrDefault(piece) ?? Recipes[piece])(m);

    /// <summary>A ring of long grass, 1.2 m across.</summary>
    private static void Blades(MeshBuilder m)
    {
        for (var i = 0; i < 34; i++)
        {
            // The remainder is taken before the last multiplication, so the steps are 0 to 4 and
            // the heights 0.3 to 0.58. Blade 1 gives 7 % 5 = 2 and is 0.44 high.
            var height = 0.3f + i * 7 % 5 * 0.07f;
            // Four tones by turns, from 0.85 to 1.15 of the base colour.
            var color = Shade(Weed, 0.85 + i % 4 * 0.1);
            // The golden angle in degrees. It spreads the blades evenly round the ring without any
            // two of the 34 pointing the same way.
            var turn = i * 137.5;
            var reach = 0.48 + i % 3 * 0.07;
            // The inner Put moves the blade out from the middle and twists it by -35 to 25
            // degrees; the outer one then swings it round the middle. With both turns in one Put,
            // the blade would not travel round the ring.
            m.Put(blade => blade.Put(Leaf, z: reach, yaw: i * 50 % 70 - 35), yaw: turn);

            void Leaf(MeshBuilder one)
            {
                // The tip lies 0.14 further along z than the foot, which makes the blade lean
                // outward, since it was moved out along z.
                one.Triangle(new(-0.05f, 0, 0), new(0.05f, 0, 0), new(0, height, 0.14f), color);
                // The same triangle with its first two corners swapped, so that it faces the other
                // way. With one alone, the blade would vanish from behind wherever back faces are
                // not drawn.
                one.Triangle(new(0.05f, 0, 0), new(-0.05f, 0, 0), new(0, height, 0.14f), color);
            }
        }
    }

    /// <summary>
    /// The lid starts at 0.42, a little inside the 0.44 high body, so no gap shows, and ends at
    /// 0.66, the height at which wrecked_coach_2 sets its third trunk. The straps are 0.68 high and
    /// 0.8 deep, just more than body and lid, or they would be hidden inside.
    /// </summary>
    private static void Trunk(MeshBuilder m) => m
        .Block(1.2, 0.44, 0.72, Cocoa).Block(1.24, 0.24, 0.76, Terracotta, y: 0.42, round: 0.1)
        .Pair(0.36, strap => strap.Block(0.1, 0.68, 0.8, Honey, round: 0.04)).Block(0.16, 0.2, 0.8, Gold, y: 0.32, round: 0.02);

    /// <summary>
    /// Both beads repeat the x and z of the stem's upper end, so move all three together.
    /// </summary>
    private static void Thistle(MeshBuilder m) => m.Beam(0, 0, 0, 0.04, 0.7, 0.06, Weed, 0.04, round: 0).Bead(0.04, 0.7, 0.06, 0.07, Ivy).Bead(0.04, 0.78, 0.06, 0.06, Fixed(0xB583D1));

    private static void Briar(MeshBuilder m) => m.Put(shoot => shoot.Cane(0.55, 0.5), -0.25, yaw: 90);

    /// <summary>
    /// The smaller one is 0.168 high and stands about 0.19 away, so its cap comes partly under the
    /// rim of the larger.
    /// </summary>
    private static void Toadstools(MeshBuilder m) => m.Put(Toadstool).Put(Toadstool, 0.17, 0, 0.08, scale: 0.7);

    /// <summary>
    /// Each pair is a radius and a height. The stalk goes up to 0.16 while the cap begins at 0.14,
    /// which hides the stalk's open top. The cap's outline begins and ends at radius 0, so it is
    /// closed below and above.
    /// </summary>
    private static void Toadstool(MeshBuilder m) => m.Turn(Cream, 6, 0, (0.04, 0), (0.035, 0.16)).Turn(Brick, 8, 0.02, (0, 0.14), (0.13, 0.14), (0.08, 0.22), (0, 0.24));

    /// <summary>A sheaf of loose straws, a metre across.</summary>
    public static void Stalks(MeshBuilder m)
    {
        // A solid core, so that one cannot look through between the straws.
        m.Turn(Palette.Straw, 9, 0.08, (0.5, 0), (0.36, 0.36), (0, 0.66));
        for (var i = 0; i < 70; i++)
        {
            // Seven heights from 0.12 to 0.63, in mixed order: straw 1 gives 11 % 7 = 4 and so
            // 0.46.
            var high = 0.12 + i * 11 % 7 * 0.085;
            // The test for 3 comes first, so straw 15 is straw-coloured and straw 5 cream. Of the
            // 70, 24 are straw-coloured, 9 cream and 37 hay.
            var color = i % 3 == 0 ? Palette.Straw : i % 5 == 0 ? Cream : Hay;
            // Higher straws sit closer to the middle, roughly along the side of the core: 0.48 out
            // at the lowest height and 0.14 at the highest.
            var reach = 0.56 - high * 0.66;
            // Each straw starts inside the core and droops outward, its outer end 0.12 to 0.3
            // lower than its inner one. The lowest end is at 0.12 - 0.1 = 0.02, so none goes into
            // the ground; take care of that when changing the heights.
            m.Put(straw => straw.Beam(0, high + 0.2, reach - 0.16, i % 5 * 0.06 - 0.12, high - 0.1 + i % 4 * 0.06, reach + 0.22, color, 0.03, round: 0), yaw: i * 137.5);
        }
    }

    /// <summary>
    /// The first number is the distance of each post from the middle, not the distance between the
    /// two.
    /// </summary>
    private static MeshBuilder Posts(this MeshBuilder m, double half, double height) => m.Pair(half, post => post.Block(0.16, height, 0.16, Walnut, roll: 3));

    /// <summary>Two rails with pickets, of which one is missing; 1.8 m long.</summary>
    public static MeshBuilder Pickets(this MeshBuilder m, int count, int gap)
    {
        // The posts stand 0.82 out and are 0.16 thick, so they reach 0.9, which is just where the
        // rails end.
        m.Posts(0.82, 1.2).Beam(-0.9, 0.85, 0.08, 0.9, 0.78, 0.08, Oak, 0.07, 0.13).Beam(-0.9, 0.3, 0.08, 0.9, 0.34, 0.08, Oak, 0.07, 0.13);
        for (var i = 0; i < count; i++)
        {
            // The index still counts, so the others keep their places and a hole stays. With 5
            // pickets and gap 2 the one at x = 0 is missing. A gap below 0 or from count upward
            // leaves out none.
            if (i == gap) continue;
            // Heights of 1, 1.2 and 1.1 by turns; the point adds another 0.12.
            var height = 1 + i * 5 % 3 * 0.1;
            var color = i % 2 == 0 ? Weathered : Shade(Cream, 0.86);
            // The pickets share 1.5 m evenly: five of them stand at -0.6, -0.3, 0, 0.3 and 0.6.
            // Every other one is 0.01 further forward, so that neighbours do not lie in one plane
            // where they touch. The tilt runs from -5 to 5 degrees; picket 1 gets 7 - 5 = 2.
            m.Put(picket => picket.Plate(color, 0.05, 0.01, (-0.1, 0), (-0.1, height), (0, height + 0.12), (0.1, height), (0.1, 0)), (i + 0.5) * 1.5 / count - 0.75, 0.04, 0.14 + i % 2 * 0.01, roll: i * 7 % 11 - 5);
        }
        return m;
    }
}
