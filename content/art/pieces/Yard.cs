/*
 * Supplies the outdoor pieces of the ranch as recipes, looked up by key and run on a MeshBuilder.
 * Larger pieces are put together from private methods that draw around their own origin, and from
 * recipes and parts of other classes. Gateway and Bar return the builder so that they fit into a
 * chain, while the void methods are handed to Put, Pair or Around. Things that move have keys of
 * their own, such as the farm gate's leaf, the sails and the swing's seat, and are drawn around
 * the point they turn or hang on. Hub ties the sails to the pump, both in the windmill recipe and
 * for callers.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What stands about on the ranch: fences, gates, jumps, hay, lamps and beds.</summary>
public static class Yard
{
    /// <summary>Where a wind pump has its sails.</summary>
    public static readonly Vector3 Hub = new(0, 6.3f, 0.5f);

    /// <summary>
    /// Shared by the bushes at the forest gate and the middle cabbage, so a new shade changes both.
    /// </summary>
    private static readonly uint Leaf = Rgb(0x8DB95A);

    /// <summary>
    /// Lambdas look up Items.Recipes only when they run, so a missing key there would throw at that
    /// moment and not at start-up. The signs differ: Parts.Sign is called while this table is being
    /// filled. A key written twice would silently keep the later recipe.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["fence"] = m => m.Pair(1, Picket).Beam(-1, 0.85, 0, 1, 0.85, 0, White, 0.09, 0.17).Beam(-1, 0.45, 0, 1, 0.45, 0, White, 0.09, 0.17),
        ["rail"] = m => m
            .Block(0.2, 1.05, 0.2, Oak, -1).Beam(-1.1, 0.85, 0.03, 1.1, 0.85, 0, Pine, 0.13, 0.13, 0.06)
            .Beam(-1.1, 0.42, 0, 1.1, 0.42, 0.03, Pine, 0.13, 0.13, 0.06),
        ["trellis"] = Trellis, ["wall_trellis"] = m => m.Put(Trellis, y: Terraces.Height - 0.3), // it looks out over a railing
        ["gate_leaf"] = m => m
            .Beam(-1.1, 0.35, 0, 1.1, 0.35, 0, Oak, 0.1, 0.16).Beam(-1.1, 1.05, 0, 1.1, 1.05, 0, Oak, 0.1, 0.16).Beam(-1.05, 0.4, 0, 1.05, 1, 0, Pine, 0.08, 0.14)
            .Pair(1.05, post => post.Block(0.14, 1.1, 0.12, Oak, y: 0.15)),
        ["farm_gate"] = GatePosts, // its leaves hang between them
        ["farm_leaf"] = GateLeaf,
        ["stables_gate"] = ShutGate,
        ["town_gate"] = ShutGate,

        // Ways out of a scene, and the arch over the drive.
        ["ranch_gate"] = m => m
            .Pair(2.9, Pillar).Beam(-3.4, 3.5, 0, 3.4, 3.5, 0, Oak, 0.34, 0.3, 0.1).Put(board => board
                .Block(3.3, 0.95, 0.16, Cream, y: -0.48, round: 0.08).Block(3.5, 0.14, 0.22, Terracotta, y: 0.42).Block(3.5, 0.14, 0.22, Terracotta, y: -0.54)
                .Put(Parts.Horseshoe, z: 0.12).Put(Parts.Star, -1.1, 0, 0.12, scale: 0.6).Put(Parts.Star, 1.1, 0, 0.12, scale: 0.6), 0, 3.5, 0.32, pitch: -30),
        ["ranch_way"] = m => m.Gateway(Oak, Terracotta, Parts.Horseshoe),
        ["forest_gate"] = m => m.Gateway(Bark, Moss, Parts.Fir).Ball(-2.5, 0.3, 0.3, 0.5, Leaf, 20).Ball(2.5, 0.3, 0.3, 0.55, Leaf, 20)
            .Fluff(0.27, 0.06, 50, 0.32, 0.24),
        ["garden_gate"] = m => m
            .Gateway(White, Sage, Parts.Flower)
            .Creeper(2.3, 1.7, 0.2, 0.8, 3.2, Rose).Creeper(-2.3, 1.7, 0.2, 0.8, 3.2, Berry)
            .Overgrowth(1.9, 3.8, 0.2, 2, 0.9, Rose).Overgrowth(-1.9, 3.8, 0.2, 2, 0.9, Berry),

        ["jump"] = m => m.Pair(1.75, Wing).Bar(0.72).Bar(0.42),
        ["jump_2"] = m => m.Pair(1.75, Wing).Bar(0.8).Put(Parts.Flowers, -0.75, 0, 0.1).Put(Parts.Flowers, 0.75, 0, 0.1),
        ["jump_3"] = m => m.Put(one => one.Pair(1.75, Wing).Bar(0.8), z: -0.35).Put(two => two.Pair(1.75, Wing).Bar(0.62), z: 0.35),

        ["hay_stack"] = m => m
            .Ball(0, 0.55, 0, 1.2, Hay).Ball(0.1, 1.5, 0, 0.75, Hay).Ball(0.9, 0.3, 0.5, 0.6, Hay).Fluff(0.38, 0.12, 200, 0.55, 0.09, 0.18)
            .Beam(1, 0, 0.8, 0.35, 1.9, 0.35, Oak, 0.09).Put(Bale, -1.5, 0, 0.7, yaw: 25),
        ["hay_bale"] = Bale, ["straw"] = Parts.Straw,
        ["bales"] = m => m.Put(Bale, -0.66, yaw: 4).Put(Bale, 0.66, yaw: -5).Put(Bale, 0, 0.74, 0.03, yaw: 12),
        ["horse_spot"] = m => m
            .Pair(1.1, half => half.Put(Parts.Straw, z: -0.45, scale: 1.05)).Put(Railing, z: -1.7)
            .Beam(-2.25, 0.95, 0.8, -2.25, 0.95, -1.7, Pine, 0.12, 0.14).Block(0.18, 1.1, 0.18, Oak, -2.25, z: 0.8).Block(0.18, 2.3, 0.18, Oak, z: -1.7)
            .Put(Parts.Horseshoe, 0, 2.6, -1.65, pitch: -25, scale: 0.9)
            .Put(box => box.Block(0.9, 0.4, 0.5, Oak).Block(0.75, 0.1, 0.36, Hay, y: 0.36), -1.6, 0, 1.2),

        ["lamp"] = m => m
            .Turn(Stone, 8, 0.04, (0.22, 0), (0.16, 0.2), (0, 0.2)).Block(0.15, 2.7, 0.15, Walnut).Beam(-0.5, 2.55, 0, 0.6, 2.55, 0, Walnut, 0.1)
            .Beam(0, 2.15, 0, 0.36, 2.52, 0, Walnut, 0.07, round: 0).Put(Carpentry.StormLamp, 0.52, 2.5)
            .Beam(-0.42, 2.5, 0, -0.42, 2.1, 0, Iron, 0.025, round: 0).Shrub(-0.42, 2, 0, 0.2, Moss).Bloom(-0.42, 2, 0, 0.26, 9, 0.09, Berry, White),
        ["flower_box"] = Parts.Flowers,
        ["flower_bed"] = m => m
            .Around(13, 0.93, stone => stone.Block(0.42, 0.22, 0.24, Stone, round: 0.08)).Turn(Soil, 14, 0, (0.9, 0.13), (0, 0.2))
            .Around(7, 0.58, green => green.Ball(0, 0.25, 0, 0.22, Moss, 20)).Ball(0, 0.35, 0, 0.32, Moss, 20).Fluff(0.22, 0.05, 60, 0.2, 0.16)
            .Around(7, 0.6, flowers => flowers.Bloom(0, 0.28, 0, 0.25, 5, 0.1, White, Gold)).Bloom(0, 0.38, 0, 0.38, 16, 0.12, Berry, Rose),
        ["sunflowers"] = m => m.Put(Sunflower, -0.4, 0, 0, scale: 0.9).Put(Sunflower, 0.05, 0, -0.2, yaw: 15, scale: 1.1).Put(Sunflower, 0.45, 0, 0.1, yaw: -20),
        ["vegetables"] = m => m.Block(2.6, 0.22, 1.5, Oak).Block(2.4, 0.1, 1.3, Soil, y: 0.17, round: 0).Put(Cabbages, -0.8).Put(Cabbages).Put(Pumpkins, 0.8),

        ["bench"] = m => m
            .Block(1.7, 0.1, 0.2, Pine, y: 0.42, z: 0.14).Block(1.7, 0.1, 0.2, Pine, y: 0.42, z: -0.1).Block(1.7, 0.24, 0.09, Pine, y: 0.68, z: -0.3, pitch: -12)
            .Put(BenchEnd, -0.68).Put(BenchEnd, 0.68),
        ["table"] = m => m
            .Turn(Walnut, 8, 0.03, (0.3, 0), (0.08, 0.1), (0.08, 0.7)).Turn(Pine, 14, 0.03, (0, 0.7), (0.65, 0.7), (0.65, 0.8), (0, 0.8))
            .Block(0.9, 0.02, 0.9, Terracotta, y: 0.8, yaw: 30, round: 0).Block(0.66, 0.02, 0.66, Cream, y: 0.81, yaw: 30, round: 0)
            .Put(Items.Soda, 0.22, 0.82, 0.1, scale: 0.6).Put(Items.Recipes["apples"], -0.15, 0.82, -0.08, scale: 0.7)
            .Around(3, 1.05, stool => stool.Turn(Oak, 9, 0.04, (0.2, 0), (0.17, 0.42), (0, 0.42))),
        ["barrow"] = m => m
            .Block(0.8, 0.12, 0.9, Brick, y: 0.42).Block(0.1, 0.36, 0.95, Brick, -0.4, 0.46, roll: 14).Block(0.1, 0.36, 0.95, Brick, 0.4, 0.46, roll: -14)
            .Block(0.8, 0.36, 0.1, Brick, 0, 0.46, 0.46, pitch: 14).Put(Parts.Wheel, 0, 0, 0.78, scale: 0.5)
            .Beam(-0.34, 0.45, 0.5, -0.38, 0.62, -1.1, Oak, 0.09).Beam(0.34, 0.45, 0.5, 0.38, 0.62, -1.1, Oak, 0.09)
            .Beam(-0.35, 0.5, -0.4, -0.35, 0, -0.5, Oak, 0.09).Beam(0.35, 0.5, -0.4, 0.35, 0, -0.5, Oak, 0.09).Ball(0, 0.72, 0, 0.32, Hay)
            .Fluff(0.17, 0.05, 40, 0.3, 0.05, 0.2),
        ["chest"] = m => m.Put(ChestBox).Put(Items.Coins, 0, 0.36, 0.02, scale: 1.1).Put(ChestLid, 0, 0.42, -0.32, pitch: -105),
        ["chest_empty"] = m => m.Put(EmptyChest).Put(ChestLid, 0, 0.42, -0.32, pitch: -105),
        ["scarecrow"] = m => m
            .Block(0.12, 1.9, 0.12, Oak).Beam(-0.75, 1.25, 0, 0.75, 1.35, 0, Oak, 0.1)
            .Tube(0, 0.8, 0, 0, 1.3, 0, 0.26, 0.22, Terracotta).Tube(-0.62, 1.26, 0, 0.62, 1.34, 0, 0.12, 0.12, Terracotta).Melt(0.12, 0.04).Bead(0, 1.68, 0, 0.2, Cream)
            .Put(Items.Recipes["hay"], -0.78, 1.1, 0, scale: 0.5).Put(Items.Recipes["hay"], 0.78, 1.2, 0, scale: 0.5)
            .Turn(Palette.Straw, 12, 0.03, (0.42, 1.78), (0.42, 1.82), (0.2, 1.84), (0.16, 2.06), (0, 2.08)),
        ["beehives"] = m => m.Block(2.4, 0.12, 0.7, Oak, y: 0.3).Pair(0.9, leg => leg.Block(0.14, 0.34, 0.6, Walnut)).Put(Hive, -0.75, 0.42).Put(Hive, 0, 0.42).Put(Hive, 0.75, 0.42),
        ["laundry"] = m => m
            .Pair(1.9, post => post.Block(0.14, 1.9, 0.14, Oak).Block(0.14, 0.12, 0.7, Oak, y: 1.75)).Beam(-1.9, 1.82, 0, 1.9, 1.82, 0, Cream, 0.04, round: 0)
            .Block(0.85, 0.95, 0.05, Rose, -1.2, 0.85, round: 0.02).Block(0.86, 0.2, 0.07, Cream, -1.2, 0.98, round: 0).Block(0.7, 0.75, 0.05, Sky, -0.2, 1.05, round: 0.02)
            .Block(0.9, 0.95, 0.05, Honey, 0.9, 0.85, round: 0.02).Block(0.91, 0.2, 0.07, Cream, 0.9, 1.35, round: 0),
        ["picnic"] = m =>
        {
            // Adding the row number i / 4 shifts the colours by one in each row. Square 3 ends the
            // first row in Cream and square 4 starts the next in Cream too, which makes a chequer;
            // i % 2 alone would give stripes. The cloth measures 2 by 2.
            for (var i = 0; i < 16; i++) m.Block(0.5, 0.05, 0.5, (i + i / 4) % 2 == 0 ? Terracotta : Cream, i % 4 * 0.5 - 0.75, 0, i / 4 * 0.5 - 0.75, round: 0);
            // The food stands at 0.05, the thickness of the cloth.
            m.Put(Items.Recipes["apples"], 0.5, 0.05, 0.4).Put(Items.Soda, -0.45, 0.05, 0.3).Put(Items.Soda, -0.2, 0.05, -0.5).Block(0.6, 0.3, 0.4, Oak, 0.4, 0.05, -0.45, yaw: 20);
        },
        ["swing"] = m => m
            .Pair(1.3, side => side.Beam(0, 0, 0.7, 0, 2.5, 0, Oak, 0.15).Beam(0, 0, -0.7, 0, 2.5, 0, Oak, 0.15)).Beam(-1.45, 2.5, 0, 1.45, 2.5, 0, Walnut, 0.16),
        ["swing_seat"] = m => m // hangs from its origin
            .Pair(0.65, rope => rope.Beam(0, -1.9, 0, 0, 0, 0, Cream, 0.04, round: 0))
            .Block(1.45, 0.08, 0.46, Terracotta, y: -1.95).Block(1.45, 0.22, 0.07, Terracotta, y: -1.7, z: -0.24, pitch: -10),
        ["churns"] = m => m.Put(Churn, -0.25).Put(Churn, 0.25, 0, 0.12).Put(Churn, 0.02, 0, -0.35),
        ["well"] = m => m
            .Turn(Stone, 12, 0.08, (1, 0), (0.95, 0.85), (0.7, 0.85), (0.68, 0.5)).Turn(Water, 12, 0, (0.72, 0.55), (0, 0.55))
            .Put(Items.Bucket, 0, 0.75, 0, scale: 0.8)
            .Pair(0.9, post => post.Block(0.16, 2.3, 0.16, Oak)).Beam(-0.9, 1.7, 0, 0.9, 1.7, 0, Walnut, 0.14).Roof(2.4, 1.5, 0.7, Terracotta, y: 3, rows: 3),
        ["windmill"] = m => m.Put(WindPump).Put(Sails, Hub.X, Hub.Y, Hub.Z),
        ["sails"] = Sails,
        ["wind_pump"] = WindPump, // without its sails, which turn
        ["bridge"] = Bridge, ["flags"] = Flags,
        ["pebbles"] = m => m.Bead(0, 0.05, 0, 0.16, Stone).Bead(0.3, 0.03, 0.1, 0.11, Weathered).Bead(-0.1, 0.02, 0.3, 0.09, Slate),

        ["sign_coin"] = Parts.Sign(Parts.Coin, Plum), ["sign_drop"] = Parts.Sign(Parts.Drop, Cream), ["sign_heart"] = Parts.Sign(Parts.Heart, Cream),
        ["sign_horseshoe"] = Parts.Sign(Parts.Horseshoe, Terracotta), ["sign_flower"] = Parts.Sign(Parts.Flower, Cream),
        ["signpost"] = m => m.Block(0.18, 2.2, 0.18, Oak).Put(Arrow, 0.1, 1.55, 0.12, yaw: -8).Put(Arrow, -0.1, 1.1, 0.14, yaw: 172),
    };

    /// <summary>So high that nobody thinks of leaping over it. It stands on a fence or hedge, and is 2 m long.</summary>
    private static void Trellis(MeshBuilder m)
    {
        // The lattice begins at Low, since the fence or hedge beneath fills the space below it.
        const double High = 2.05, Low = 0.5;
        // Only the left end gets a post; in a row, the next piece 2 m on brings the one for the
        // right end.
        m.Block(0.15, High + 0.1, 0.15, Oak, -1).Beam(-1, High - 0.12, 0, 1, High - 0.12, 0, Oak, 0.09, 0.12);
        // Each step draws one cross. Its two laths lie at z = 0.03 and -0.03 and are 0.05 thick,
        // so they pass each other without touching.
        for (var x = -0.9; x < 1; x += 0.45)
            m.Beam(x, Low, 0.03, x + 0.45, High - 0.12, 0.03, Pine, 0.05, round: 0).Beam(x + 0.45, Low, -0.03, x, High - 0.12, -0.03, Pine, 0.05, round: 0);
        // The same creepers are drawn again after half a turn, so both faces are overgrown. The
        // turn also swaps left and right, which keeps the back from repeating the front's outline.
        m.Around(2, 0, side => side.Creeper(-0.45, 1.35, 0.06, 1, 1.1, Rose).Creeper(0.55, 1.1, 0.06, 0.8, 1.2));
    }

    /// <summary>Stalks lie along it and stick out at its ends; two cords hold it.</summary>
    private static void Bale(MeshBuilder m)
    {
        // The body is a shade darker than most stalks, so they stand out. The cords reach 0.76 up
        // and 0.415 out, just beyond the tilted stalks, and so stay visible; stalks laid further
        // out would bury them.
        m.Block(1.2, 0.72, 0.76, Shade(Hay, 0.9), round: 0.06).Pair(0.3, cord => cord.Block(0.04, 0.77, 0.83, Brick, y: -0.01, round: 0.02));
        for (var i = 0; i < 120; i++)
        {
            // Chance is asked with a different second number for each use, so that place and shade
            // do not go together. For values from 0 to 1, along stays within 0.47; half a stalk
            // adds 0.21, so some reach 0.68, past the body's end at 0.6.
            var (across, along) = (Parts.Chance(i, 1), 0.94 * Parts.Chance(i, 2) - 0.47);
            // The remainder deals the stalks out evenly, 40 each to top, front and back. On top,
            // across becomes depth; on the sides it becomes height. Stalk 4 has remainder 1 and
            // lands on the front at z = 0.38, half sunk into the face.
            var (y, z) = i % 3 == 0 ? (0.705, 0.72 * across - 0.36) : (0.03 + 0.66 * across, i % 3 == 1 ? 0.38 : -0.38);
            // The yaw stays within 6 degrees and the roll within 5. Their cycles of 13 and 11 only
            // coincide again after 143 stalks, so no two of the 120 are tilted alike.
            m.Block(0.42, 0.025, 0.025, Shade(Hay, 0.82 + 0.22 * Parts.Chance(i, 3)), along, y, z, yaw: i * 7 % 13 - 6, roll: i * 5 % 11 - 5, round: 0);
        }
    }

    /// <summary>
    /// The cap starts at 1.08, inside the post's 1.12, which leaves no gap between them.
    /// </summary>
    private static void Picket(MeshBuilder m) => m.Block(0.2, 1.12, 0.2, Cream).Block(0.26, 0.08, 0.26, White, y: 1.08);

    private static void Post(MeshBuilder m) => m.Block(0.2, 1.2, 0.2, Oak).Bead(0, 1.26, 0, 0.14, Honey);

    /// <summary>
    /// The horse spot joins a side rail to this one at the corner, at the same height of 0.95;
    /// change both together.
    /// </summary>
    private static void Railing(MeshBuilder m) => m
        .Pair(2.25, Post).Beam(-2.25, 0.95, 0, 2.25, 0.95, 0, Pine, 0.12, 0.14).Beam(-2.25, 0.5, 0, 2.25, 0.5, 0, Pine, 0.1, 0.12);

    /// <summary>
    /// The ranch gate's crossbeam, centred on 3.5, passes between the sleeve that ends at 3.3 and
    /// the cap that starts at 3.75.
    /// </summary>
    private static void Pillar(MeshBuilder m) => m
        .Block(0.8, 0.9, 0.8, Stone, round: 0.12).Block(0.34, 3.8, 0.34, Oak, round: 0.08).Block(0.42, 0.9, 0.42, Walnut, y: 2.4)
        .Block(0.5, 0.18, 0.5, Terracotta, y: 3.75);

    /// <summary>Two posts, an arched beam, and a round board that shows where the way leads.</summary>
    private static MeshBuilder Gateway(this MeshBuilder m, uint post, uint board, Recipe emblem) => m
        .Pair(2.3, side => side.Block(0.56, 0.4, 0.56, Stone).Block(0.34, 3.3, 0.34, post).Beam(0, 2.3, 0, -0.85, 3.15, 0, post, 0.16))
        .Block(5.5, 0.26, 0.3, post, y: 3.1).Roof(5.3, 0.7, 0.25, board, y: 3.66, rows: 2)
        .Put(sign => sign.Turn(board, 16, 0.06, (0.62, 0), (0.62, 0.16), (0, 0.16))
            .Turn(Cream, 16, 0.03, (0.5, 0.1), (0.5, 0.19), (0, 0.19)), 0, 3.6, 0.55, pitch: 62)
        .Put(emblem, 0, 3.7, 0.75, pitch: -28, scale: 0.78);

    /// <summary>
    /// Also used without leaves, as the farm gate. The inner faces stand at 2.14, and ShutGate
    /// hangs its leaves at 2.15, so the two just touch.
    /// </summary>
    private static void GatePosts(MeshBuilder m) => m.Pair(2.25, post => post.Block(0.22, 1.3, 0.22, Oak, round: 0.03));

    /// <summary>
    /// Drawn from its hinge at x = 0 towards positive x, so turning it about its origin swings it
    /// open. Centring it would break that, and ShutGate too.
    /// </summary>
    private static void GateLeaf(MeshBuilder m) => m
        .Beam(0.05, 0.35, 0, 2.1, 0.35, 0, Oak, 0.1, 0.16).Beam(0.05, 1.05, 0, 2.1, 1.05, 0, Oak, 0.1, 0.16).Beam(0.1, 0.4, 0, 2.05, 1, 0, Pine, 0.08, 0.14)
        .Block(0.14, 1.1, 0.12, Oak, 0.07, 0.15).Block(0.14, 1.1, 0.12, Oak, 2.05, 0.15);

    /// <summary>
    /// The right leaf is turned by 180 degrees to reach back to the middle. Each leaf is 2.12 long,
    /// so they end at -0.03 and 0.03 and leave a narrow slit.
    /// </summary>
    private static void ShutGate(MeshBuilder m) => m.Put(GatePosts).Put(GateLeaf, -2.15).Put(GateLeaf, 2.15, yaw: 180);

    /// <summary>
    /// The bands are 0.04 wider than the post so that they show around it. The long foot lies
    /// across the bar, along z.
    /// </summary>
    private static void Wing(MeshBuilder m) => m
        .Block(0.2, 1.35, 0.2, Cream).Block(0.24, 0.3, 0.24, Terracotta, y: 0.95, round: 0).Block(0.24, 0.3, 0.24, Terracotta, y: 0.35, round: 0)
        .Block(0.2, 0.12, 0.9, Cream);

    /// <summary>
    /// Here y is the middle of the bar, not its underside, and each jump chooses its own heights.
    /// </summary>
    private static MeshBuilder Bar(this MeshBuilder m, double y)
    {
        // It ends at 1.7, inside the wings, whose inner faces stand at 1.65.
        m.Beam(-1.7, y, 0, 1.7, y, 0, Cream, 0.14);
        // A block is placed by its underside, so half its height is taken off: for y = 0.8 it
        // spans 0.72 to 0.88 and encloses the bar, which is 0.14 thick.
        for (var i = -1; i <= 1; i++) m.Block(0.6, 0.16, 0.16, Terracotta, i * 1.15, y - 0.08, round: 0);
        return m;
    }

    /// <summary>
    /// The front leg ends at 0.44, within the seat boards that start at 0.42. The taller back leg
    /// leans backwards to carry the backrest.
    /// </summary>
    private static void BenchEnd(MeshBuilder m) => m.Block(0.12, 0.95, 0.12, Walnut, z: -0.26, pitch: -6).Block(0.12, 0.44, 0.12, Walnut, z: 0.18);

    /// <summary>One sees its floor.</summary>
    private static void EmptyChest(MeshBuilder m) => m
        .Block(0.84, 0.06, 0.54, Walnut, round: 0).Pair(0.41, side => side.Block(0.08, 0.42, 0.6, Oak))
        .Block(0.9, 0.42, 0.08, Oak, z: 0.26).Block(0.9, 0.42, 0.08, Oak, z: -0.26)
        .Block(0.1, 0.46, 0.05, Gold, 0.36, z: 0.31, round: 0.02).Block(0.1, 0.46, 0.05, Gold, -0.36, z: 0.31, round: 0.02);

    /// <summary>
    /// A solid block will do here, because coins cover the top; EmptyChest has the same outer size
    /// but is built of boards. The bands sit at 0.36, as on the lid, so that they line up.
    /// </summary>
    private static void ChestBox(MeshBuilder m) => m.Block(0.9, 0.42, 0.6, Oak).Pair(0.36, band => band.Block(0.1, 0.46, 0.66, Gold, round: 0.02));

    /// <summary>Hinged at its origin.</summary>
    private static void ChestLid(MeshBuilder m) => m
        .Block(0.94, 0.16, 0.62, Walnut, z: 0.3).Pair(0.36, band => band.Block(0.1, 0.21, 0.66, Gold, y: -0.01, z: 0.3, round: 0.02));

    /// <summary>
    /// An arch along z, highest in the middle. Deck, posts and handrails each work out their own
    /// heights, so a new curve has to be carried into all three.
    /// </summary>
    private static void Bridge(MeshBuilder m)
    {
        // The deck drops with the square of the distance: 0.5 in the middle, 0.4 at i = 2 and 0.1
        // at i = 4. The pitch follows that slope, which at i = 4 is 0.4, or about 22 degrees, as 4
        // * 5.5 gives. Comparing the remainder with 0 also works for negative i, where it can be
        // -1.
        for (var i = -4; i <= 4; i++) m.Block(2.2, 0.12, 0.5, i % 2 == 0 ? Pine : Oak, 0, 0.5 - 0.025 * i * i, i * 0.5, pitch: i * 5.5);
        // The offset is half the deck's width of 2.2, so the posts straddle its edges.
        m.Pair(1.1, side =>
        {
            // The outer posts start 0.33 lower, at 0.12, to follow the deck down; their tops are
            // at 1.12 and the middle one's at 1.45.
            for (var i = -1; i <= 1; i++) side.Block(0.18, 1, 0.18, Cream, 0, 0.45 - 0.33 * i * i, i * 1.9);
            // The rails meet the posts 0.25 below their tops, at 0.87 and 1.2. They do not follow
            // by themselves if the posts move.
            side.Beam(0, 0.87, -1.9, 0, 1.2, 0, White, 0.12, 0.14).Beam(0, 1.2, 0, 0, 0.87, 1.9, White, 0.12, 0.14);
        });
    }

    /// <summary>A line of pennants from one pole to where the next begins, 4 m on.</summary>
    private static void Flags(MeshBuilder m)
    {
        // The sag is made of two straight cords that meet at 2.25 in the middle. The far end at x
        // = 2 has no pole, since the next piece brings it.
        m.Block(0.12, 2.7, 0.12, Oak, -2).Beam(-2, 2.6, 0, 0, 2.25, 0, Cream, 0.04, round: 0).Beam(0, 2.25, 0, 2, 2.6, 0, Cream, 0.04, round: 0);
        for (var i = 0; i < 8; i++)
        {
            // Eight pennants, 0.5 apart, from -1.75 to 1.75, which keeps them off the poles and
            // evenly spaced across to the next piece.
            var x = 0.5 * i - 1.75;
            // The last pennant, i = 7, is Honey and the next piece starts with Terracotta, so like
            // colours do not meet where two lines join.
            var color = i % 3 == 0 ? Terracotta : i % 3 == 1 ? Honey : Sky;
            // The height is a curve with the same ends as the cord: 2.26 in the middle, and 2.26 +
            // 0.085 * 4 = 2.6 at the poles. If the cord's heights change, change this too.
            m.Put(flag => flag.Plate(color, 0.04, 0.01, (-0.17, 0), (0.17, 0), (0, -0.4)), x, 2.26 + 0.085 * x * x, pitch: -12);
        }
    }

    /// <summary>
    /// The legs lean inwards by 0.75 over their 6 m, and the braces have matching z values so that
    /// they stay in that slanting plane. The head block is centred on 6.3 and its front is at z =
    /// 0.5, which is exactly Hub; move one and the other must follow.
    /// </summary>
    private static void WindPump(MeshBuilder m) => m
        .Around(4, 0.95, leg => leg.Beam(0, 0, 0, 0, 6, -0.75, Oak, 0.16).Beam(-0.6, 1.2, -0.15, 0.45, 2.9, -0.35, Pine, 0.09), 45)
        .Block(1, 0.14, 1, Pine, y: 5.9)
        .Block(0.3, 0.3, 1, Walnut, y: 6.15)
        .Put(tail => tail.Plate(Terracotta, 0.07, 0.02, (-0.4, 0.45), (0.5, 0.6), (0.5, -0.3), (-0.4, -0.15)), 0, 6.2, -1, yaw: 90);

    /// <summary>
    /// Drawn around the axle, facing along z, so that rolling the whole piece turns the wheel.
    /// </summary>
    private static void Sails(MeshBuilder m)
    {
        // Ten steps of 36 degrees close the circle, and an even count keeps the two colours
        // alternating all the way round. The lambda reads i itself, so it relies on Put running it
        // before the loop goes on.
        for (var i = 0; i < 10; i++)
            m.Put(sail => sail.Plate(i % 2 == 0 ? Cream : Terracotta, 0.06, 0.02, (-0.12, 0.3), (-0.3, 1.5), (0.3, 1.5), (0.12, 0.3)), roll: 36 * i);
        // Turn shapes its outline around the upright axis; the pitch of 90 tips the hub forward to
        // lie along the axle.
        m.Put(hub => hub.Turn(Honey, 10, 0.04, (0.26, 0), (0.22, 0.2), (0, 0.24)), pitch: 90);
    }

    /// <summary>
    /// The flower head is first built lying flat, with petals pitched outwards around an upright
    /// axis, and then tipped as a whole by 50 degrees on top of the stalk.
    /// </summary>
    private static void Sunflower(MeshBuilder m) => m
        .Block(0.06, 1.2, 0.06, Moss, round: 0).Beam(0, 0.5, 0, 0.3, 0.65, 0.1, Moss, 0.16, 0.04, 0).Beam(0, 0.35, 0, -0.3, 0.5, 0.1, Moss, 0.16, 0.04, 0)
        .Put(head => head.Around(11, 0, petal => petal.Put(Petal, pitch: 90))
            .Turn(Walnut, 9, 0.03, (0.15, 0.03), (0.13, 0.1), (0, 0.11)), 0, 1.2, 0.04, pitch: 50);

    /// <summary>
    /// The inner tip starts at 0.08, within the seed disc's radius of 0.15, so the disc covers
    /// where the petals meet.
    /// </summary>
    private static void Petal(MeshBuilder m) => m.Plate(Gold, 0.02, 0, (0, 0.08), (-0.07, 0.22), (0, 0.36), (0.07, 0.22));

    /// <summary>
    /// The heads are centred at 0.34 with a radius of 0.2, so they sit partly in the bed's soil,
    /// whose surface is at 0.27.
    /// </summary>
    private static void Cabbages(MeshBuilder m) => m.Ball(-0.14, 0.34, 0.38, 0.2, Sage).Ball(0.16, 0.34, 0.05, 0.2, Leaf).Ball(-0.14, 0.34, -0.32, 0.2, Sage)
        .Fluff(0.17, 0.03, 24, 0.2, 0.2, 0.3);

    /// <summary>
    /// Each stem starts 0.04 below the top of its pumpkin: 0.38 + 0.23 = 0.61 against 0.57, and
    /// 0.54 against 0.5. Keep that overlap when resizing, or the stems will float.
    /// </summary>
    private static void Pumpkins(MeshBuilder m) => m
        .Bead(-0.05, 0.38, 0.3, 0.23, Fixed(0xEE9A4A)).Bead(0.08, 0.34, -0.28, 0.2, Fixed(0xF2AB55)).Block(0.07, 0.14, 0.07, Moss, -0.05, 0.57, 0.3, round: 0)
        .Block(0.07, 0.14, 0.07, Moss, 0.08, 0.5, -0.28, round: 0);

    /// <summary>
    /// Outlines are pairs of radius and height. The straw bands have radii slightly larger than the
    /// hive's at the same height, and the same 12 sides, so they lie on its surface instead of
    /// vanishing inside.
    /// </summary>
    private static void Hive(MeshBuilder m) => m.Turn(Honey, 12, 0.07, (0.27, 0), (0.33, 0.16), (0.31, 0.34), (0.22, 0.52), (0, 0.62)).Turn(Palette.Straw, 12, 0, (0.335, 0.12), (0.34, 0.18))
        .Turn(Palette.Straw, 12, 0, (0.32, 0.32), (0.315, 0.38)).Block(0.14, 0.12, 0.06, Dark, y: 0.03, z: 0.3, round: 0.03);

    /// <summary>
    /// The outline runs from the foot up through a narrow neck to a wider lip, and its last point
    /// has radius 0, which closes the top.
    /// </summary>
    private static void Churn(MeshBuilder m) => m.Turn(Steel, 10, 0.04, (0.17, 0), (0.18, 0.42), (0.1, 0.55), (0.1, 0.62), (0.14, 0.64), (0.14, 0.7), (0, 0.72));

    /// <summary>
    /// Points towards positive x. It is symmetrical above and below its middle line, so the
    /// signpost can turn it by 172 degrees to point the other way.
    /// </summary>
    private static void Arrow(MeshBuilder m) => m.Plate(Pine, 0.1, 0.03, (-0.55, 0.17), (0.45, 0.17), (0.72, 0), (0.45, -0.17), (-0.55, -0.17));
}
