/*
 * Builds the washing places, troughs, feeders and water pieces for horses, along with loose things
 * such as foam, clods and pipes. Recipes maps a key to an action that adds shapes to a MeshBuilder
 * when it is run. The numbered steps of a place share helpers and differ in colours and extras: a
 * washing place is a floor with Basin, Shower and Porch, a richer feeder is a Manger with Canopy,
 * Garland and Crown. These helpers do not measure each other; they fit because their fixed heights
 * and distances agree, so moving one means checking its neighbours. Water that should move is
 * wrapped in Flowing.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Where the horses of guests are washed, fed and watered. Through a washing place they walk along +z; the others they face from there.</summary>
public static class Washing
{
    /// <summary>
    /// Clover colours both the loose heap and the feed in the mangers, so what is carried matches
    /// what lies there. Apple also tops each honey cake.
    /// </summary>
    private static readonly uint CopperPipe = Fixed(0xD98A55), Foam = Fixed(0xFFFFFF), Mint = Fixed(0x7FD3A8), Clover = Fixed(0x74B85A), Apple = Fixed(0xE0564A);
    /// <summary>
    /// In "rain_cloud" the RainBelly balls get their own Melt before the first Cloud ball is added,
    /// so keep the two groups in that order.
    /// </summary>
    private static readonly uint Mud = Fixed(0x6E5238), Cloud = Fixed(0xE8F1F8), RainBelly = Fixed(0x8FB0CF);

    /// <summary>
    /// Lookups in Trees.Recipes happen when a lambda runs, so "lily" must exist by the time
    /// "spring_pool" is built. "trough_water" is only a thin sheet without a height of its own;
    /// whoever places it has to lift it into the trough.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        // Cold water from a barrel, warm water from a boiler, and a bubble bath.
        ["wash_1"] = m => m.Planking(3.1, 3.7, Pine).Basin(Walnut).Put(Puddles).Shower(Oak, Sky).Porch(Sage).Put(Barrel, 1.5, 0, -1.55).Put(Carpentry.Broom, -1.5, 0, -0.85),
        ["wash_2"] = m => m
            .Put(Tiles).Basin(White).Put(Drain, y: 0.045).Shower(CopperPipe, Honey).Porch(Denim).Put(Boiler, 1.5, 0, -1.55).Put(Towels, -1.5, 0, -1.6)
            .Awning(3.3, 0.3, 0.12, Sky, White, 3.36, -0.55, 11),
        ["wash_3"] = m => m
            .Put(Bath).Basin(Rose).Shower(Gold, Rose).Porch(Berry).Put(Boiler, 1.5, 0, -1.55).Put(Tub, -1.45, 0, -1.6)
            .Awning(3.3, 0.3, 0.12, Rose, White, 3.36, -0.55, 11).Put(Parts.Star, 0, 4.3, -1, pitch: -20, scale: 0.9)
            .Creeper(-1.5, 2.3, -0.8, 0.5, 1.9, White).Creeper(1.5, 2.5, -0.8, 0.5, 1.5, Rose),
        ["foam"] = m => m
            .Ball(0, 0, 0, 0.2, Foam).Ball(0.15, -0.04, 0.1, 0.14, Foam).Ball(-0.15, -0.04, 0.06, 0.15, Foam).Ball(0.05, -0.02, -0.19, 0.15, Foam)
            .Ball(-0.1, 0.1, -0.1, 0.12, Foam).Ball(0.04, 0.17, 0.04, 0.11, Foam).Ball(-0.02, -0.03, 0.22, 0.11, Foam).Melt(0.05, 0.01)
            .Bead(0.17, 0.13, -0.08, 0.06, Fixed(0xD9F1F7)).Bead(-0.16, 0.13, 0.14, 0.05, Fixed(0xFBDDE0)),
        ["rain_cloud"] = m => m // its belly is full of rain, so that nobody takes it for foam
            .Ball(0, -0.02, 0.42, 0.25, RainBelly).Ball(0, -0.02, -0.42, 0.26, RainBelly).Ball(0.2, -0.03, 0, 0.27, RainBelly)
            .Ball(-0.2, -0.03, 0, 0.27, RainBelly).Melt(0.1, 0.02)
            .Ball(0, 0.16, -0.02, 0.33, Cloud).Ball(0.04, 0.1, 0.38, 0.25, Cloud).Ball(-0.03, 0.1, -0.4, 0.27, Cloud).Ball(0, 0.04, 0.66, 0.15, Cloud)
            .Ball(0, 0.04, -0.68, 0.16, Cloud).Melt(0.05, 0.02),
        ["clod"] = m => m
            .Ball(0, 0, 0, 0.13, Mud).Ball(0.12, -0.04, 0.06, 0.1, Mud).Ball(-0.11, -0.04, 0.03, 0.1, Shade(Mud, 1.2)).Ball(0.02, -0.03, -0.14, 0.09, Mud)
            .Tube(0.16, -0.06, 0.02, 0.2, -0.24, 0.02, 0.05, 0.035, Mud).Melt(0.04, 0.015)
            .Beam(0, 0.05, 0, 0.1, 0.27, 0.08, Hay, 0.02, round: 0).Beam(0, 0.05, 0, -0.14, 0.22, -0.05, Hay, 0.02, round: 0).Overgrowth(-0.03, 0.1, 0.03, 0.14, 0.14),
        ["track_board"] = m => m
            .Put(board => board.Block(2.5, 2.2, 0.12, Oak, y: -1.1, z: -0.09).Block(2.26, 1.96, 0.06, Fixed(0x4F6B5C), y: -0.98, z: -0.04, round: 0)
                .Put(Parts.Drop, 1.15, 1.15, 0.02, scale: 0.55), 0, 1.9, 0.08, pitch: -20)
            .Put(posts => posts.Pair(1.1, post => post.Block(0.16, 2.2, 0.16, Walnut)), z: -0.24),

        ["pump"] = m => m
            .Turn(Stone, 12, 0.08, (0.56, 0), (0.5, 0.22), (0, 0.22)).Block(0.62, 0.2, 0.7, Stone, z: 0.58)
            .Turn(Brick, 10, 0.05, (0.3, 0.2), (0.2, 0.4), (0.2, 1.25), (0.28, 1.3), (0.28, 1.45), (0, 1.6))
            .Turn(Gold, 10, 0, (0.215, 0.5), (0.215, 0.58)).Turn(Gold, 10, 0, (0.29, 1.33), (0.29, 1.41)).Bead(0, 1.64, 0, 0.08, Gold)
            .Around(9, 0.72, stone => stone.Block(0.44, 0.07, 0.34, Shade(Stone, 0.9), round: 0.03)).Overgrowth(-0.45, 0.2, -0.2, 0.7, 0.9, White)
            .Tube(0, 1.05, 0.15, 0, 1.05, 0.55, 0.1, 0.09, Brick).Tube(0, 1.05, 0.55, 0, 0.85, 0.62, 0.09, 0.1, Brick).Melt(0.1, 0.03),
        ["spring_pool"] = m => m // its edge is too low to stop anybody
            .Flowing(water => water.Turn(Water, 20, 0.005, (1.15, 0.05), (0, 0.056)).Turn(Water, 14, 0.005, (0.45, 0.04), (0, 0.05)).Put(Puddle, -1.2, 0, 0.85))
            .Around(13, 1.2, stone => stone.Block(0.4, 0.14, 0.26, Shade(Stone, 0.92), round: 0.06), without: 2)
            .Put(Trees.Recipes["lily"], 0.3, 0.03, -0.35).Put(Trees.Recipes["lily"], -0.25, 0.03, -0.6, yaw: 90, scale: 0.7),
        ["leaky_tap"] = m => m
            .Block(0.16, 1.15, 0.16, Weathered).Beam(0, 1, 0, 0, 1, 0.32, CopperPipe, 0.09).Block(0.09, 0.14, 0.09, CopperPipe, 0, 0.86, 0.3, round: 0.03)
            .Put(Valve, 0, 1.08, 0.2, scale: 0.6).Flowing(water => water.Put(Puddle, 0, -0.02, 0.45).Put(Puddle, 0.5, 0, 0.8, scale: 0.6)),
        ["pump_handle"] = m => m.Bead(0, 0, 0, 0.13, Iron).Beam(-0.25, 0.08, 0, 0.95, -0.4, 0, Iron, 0.09).Beam(0.97, -0.41, -0.24, 0.97, -0.41, 0.24, Honey, 0.11),
        ["pipe"] = m => m.Put(pipe => pipe.Turn(Fixed(0x7FB2CB), 8, 0, (0.08, 0), (0.08, 1)), pitch: 90), // a metre along z
        ["pipe_joint"] = m => m.Bead(0, 0, 0, 0.13, Honey),
        ["water_ball"] = m => m.Ball(0, 0.06, 0, 0.24, Fixed(0x6CCBF5)).Melt(0.06).Bead(-0.08, 0.22, -0.1, 0.06, White),

        ["trough_dry"] = m => m.Trough(Oak),
        ["trough_water"] = m => m.Flowing(water => water.Block(1.6, 0.03, 0.68, Water, round: 0)),

        // Plain water, with mint, and with apples.
        ["barn_water_1"] = m => m.Trough(Oak).Put(Parts.Drop, 0, 1.35, -0.55, yaw: 0, pitch: -20, scale: 0.55).Block(0.12, 1.15, 0.12, Oak, z: -0.6),
        ["barn_water_2"] = m => m.Trough(Sky).Canopy(Mint).Pair(1.25, pot => pot.Pot(Mint)),
        ["barn_water_3"] = m => m.Trough(White).Canopy(Apple).Garland(Rose).Pair(1.25, basket => basket.Basket(Apple)).Put(Crown),

        // Hay, with fresh clover or with oats, and with honey cakes.
        ["clover"] = m => m.Ball(0, 0.1, 0, 0.2, Clover).Ball(0.16, 0.08, 0.05, 0.14, Clover).Ball(-0.16, 0.08, -0.04, 0.14, Clover).Fluff(0.1, 0.04, 40, 0.3, 0.12)
            .Bead(0.05, 0.33, 0.02, 0.05, White).Bead(-0.16, 0.25, 0.04, 0.05, Rose).Bead(0.2, 0.24, -0.03, 0.05, White),
        ["honey_cakes"] = m => m.Around(3, 0.16, Cake).Put(Cake, y: 0.11),
        ["feeder_1"] = m => m.Manger(Hay, Pine),
        ["feeder_2"] = m => m.Manger(Clover, Sage).Canopy(Moss).Pair(1.4, pot => pot.Pot(Clover)),
        ["feeder_oats"] = m => m.Manger(Cut, Terracotta).Canopy(Terracotta).Pair(1.4, sheaf => sheaf.Put(Sheaf)),
        ["feeder_3"] = m => m.Manger(Clover, White).Put(Cakes).Canopy(Honey).Garland(Berry).Pair(1.4, basket => basket.Basket(Honey)).Put(Crown),
    };

    /// <summary>Small and blue, with a light border and a light ring about the drain.</summary>
    private static void Tiles(MeshBuilder m)
    {
        // Both counts are odd, so one tile lies exactly in the middle, where "wash_2" puts its
        // drain.
        const int Across = 9, Along = 11;
        // The step from tile to tile. Nine steps make 3.06 and eleven make 3.74, which fit on the
        // slab of 3.2 by 3.8.
        const double Size = 0.34;
        m.Block(3.2, 0.06, 3.8, Cream, y: -0.03, round: 0.02);
        for (var i = 0; i < Across * Along; i++)
        {
            // Whole-number division counts from the middle: columns run from -4 to 4 and rows from
            // -5 to 5. Tile 0 is (-4, -5) and tile 98 is (4, 5).
            var (column, row) = (i % Across - Across / 2, i / Across - Along / 2);
            // Steps from the middle, sideways plus lengthways. A sum of 3 draws a diamond round
            // the drain; a sum of 7 draws a slanted line across each corner, through (4, 3), (3,
            // 4) and (2, 5).
            var isLight = Math.Abs(column) + Math.Abs(row) is 3 or 7;
            // The 0.03 taken off each tile leaves the joints. Tiles reach from 0.015 to 0.045
            // while the slab ends at 0.03, so cream shows in the joints, and the drain is set at
            // 0.045 to lie on top.
            m.Block(Size - 0.03, 0.03, Size - 0.03, Shade(isLight ? Fixed(0xD5EEF0) : Fixed(0x7FB9DA), 0.92 + 0.14 * Parts.Chance(i, 1)), column * Size, 0.015, row * Size, round: 0);
        }
    }

    /// <summary>Ankle-deep water with petals on it, and foam along its rim.</summary>
    private static void Bath(MeshBuilder m)
    {
        // Covers the same 3.2 by 3.8 as the tiled floor. Its surface is at 0.045, so the petals at
        // 0.06 float just above it.
        m.Flowing(water => water.Block(3.2, 0.08, 3.8, Fixed(0x62C6DA), y: -0.035, round: 0));
        for (var i = 0; i < 14; i++)
            m.Blossom(new((float)(2.4 * Parts.Chance(i, 1) - 1.2), 0.06f, (float)(3.2 * Parts.Chance(i, 2) - 1.6)), Vector3.UnitY, 0.09f, i % 3 == 0 ? White : Rose);
        // Each turn adds one bead along a long side and one along an end.
        for (var i = 0; i < 30; i++)
        {
            // Even turns give -1 and odd ones 1, so the beads change sides.
            var side = i % 2 * 2 - 1;
            var size = 0.08 + 0.1 * Parts.Chance(i, 3);
            // The first bead advances along z from -1.75 to 1.73. The second keeps at least 0.7
            // from the middle line, leaving the way through open, and changes ends after every two
            // turns. Turn 5 puts them at z -1.15 on the right side and at x 0.835 on the end at
            // -1.72.
            m.Bead(side * (1.5 - 0.18 * Parts.Chance(i, 4)), 0.08, i * 0.12 - 1.75, size, Foam).Bead(side * (0.7 + i * 0.027), 0.06, (i / 2 % 2 * 2 - 1) * 1.72, size * 0.8, Foam);
        }
    }

    /// <summary>A low rim that keeps the water in, with a sill at both ends to step over.</summary>
    private static MeshBuilder Basin(this MeshBuilder m, uint rim) => m
        .Pair(1.62, side => side.Block(0.24, 0.26, 3.9, rim, round: 0.08))
        .Around(2, 1.86, end => end.Pair(1.25, corner => corner.Block(0.9, 0.26, 0.24, rim, round: 0.08)).Block(1.7, 0.1, 0.3, Shade(rim, 0.92), round: 0.04));

    /// <summary>
    /// Scaling a puddle also lowers its surface, so the smaller ones are lifted to make up for it:
    /// at scale 0.6 the rim drops from 0.05 to 0.03, and 0.021 brings it to 0.051. The small
    /// differences that remain keep overlapping puddles from flickering.
    /// </summary>
    private static void Puddles(MeshBuilder m) => m
        .Flowing(water => water.Put(Puddle, 0, 0, 0.3).Put(Puddle, 0.35, 0.001, 0.95, scale: 0.97).Put(Puddle, -0.5, 0.021, 1.1, scale: 0.6).Put(Puddle, -0.3, 0.012, -0.4, scale: 0.75))
        .Put(Drain, 0.3, 0.05, 1.05);

    /// <summary>
    /// Only a surface, without sides or a bottom. It rises from 0.05 at the rim to 0.056 in the
    /// middle, so it needs ground just below it.
    /// </summary>
    private static void Puddle(MeshBuilder m) => m.Turn(Fixed(0x86C3D6), 18, 0.005, (0.62, 0.05), (0, 0.056));

    private static void Drain(MeshBuilder m)
    {
        m.Turn(Steel, 12, 0.005, (0.2, 0), (0.2, 0.016), (0, 0.016));
        // The slots reach 0.02, a little above the plate's 0.016, or they would be hidden in it.
        // The outer two are 0.2 long instead of 0.26, to stay within the round plate.
        for (var slot = -1; slot <= 1; slot++) m.Block(0.04, 0.02, 0.26 - 0.06 * Math.Abs(slot), Dark, slot * 0.09, round: 0);
    }

    /// <summary>A narrow shingled roof on the shower's posts, with a sign that says what is done here.</summary>
    private static MeshBuilder Porch(this MeshBuilder m, uint shingles) => m
        .Roof(3.5, 1.2, 0.4, shingles, y: 3.85, z: -1.1, rows: 2)
        .Put(sign => sign.Block(0.62, 0.62, 0.06, Cream, y: -0.31).Put(Parts.Drop, z: 0.06, scale: 0.5), -1.62, 2.95, -0.74, pitch: -15);

    /// <summary>An arch that a rider passes below, with a shower head over the horse's back. Thin, so that it hides nothing.</summary>
    private static MeshBuilder Shower(this MeshBuilder m, uint pipe, uint head) => m
        .Put(arch => arch
            .Pair(1.5, side => side.Beam(0, 0, 0, 0, 2.95, 0, pipe, 0.15, round: 0.06).Beam(0, 2.9, 0, -0.45, 3.4, 0, pipe, 0.15, round: 0.06))
            .Beam(-1.1, 3.38, 0, 1.1, 3.38, 0, pipe, 0.15, round: 0.06).Beam(0, 3.38, 0, 0, 3.62, 1.02, pipe, 0.1, round: 0.04), z: -0.9)
        .Put(rose => rose.ShowerHead(head), 0, 3.22, 0.1)
        .Put(Valve, 1.5, 1.2, -0.8, pitch: 90);

    /// <summary>A bell with a bright, beaded rim, and a knob on its neck.</summary>
    private static MeshBuilder ShowerHead(this MeshBuilder m, uint metal) => m
        .Turn(metal, 14, 0.02, (0, 0), (0.3, 0), (0.3, 0.06), (0.13, 0.16), (0.07, 0.3), (0.07, 0.42), (0, 0.42))
        .Around(14, 0.3, bead => bead.Bead(0, 0.02, 0, 0.05, Gold)).Bead(0, 0.45, 0, 0.09, Gold);

    /// <summary>
    /// The outline ends where it began, which makes a ring with a hole of radius 0.1. It lies flat,
    /// so Shower pitches it by 90 to stand it up.
    /// </summary>
    private static void Valve(MeshBuilder m) => m.Turn(Brick, 8, 0.02, (0.1, 0), (0.18, 0), (0.18, 0.06), (0.1, 0.06), (0.1, 0));

    /// <summary>
    /// The outline goes over the rim and down inside to 0.9. The water at 0.92 is slightly wider
    /// than that inner wall, so no gap shows round its edge. The hoops stand about 0.02 outside the
    /// staves and follow their slope; a new belly needs new hoops.
    /// </summary>
    private static void Barrel(MeshBuilder m) => m
        .Turn(Oak, 12, 0.03, (0.32, 0), (0.42, 0.5), (0.34, 1), (0.29, 1), (0.29, 0.9)).Turn(Water, 12, 0, (0.3, 0.92), (0, 0.92))
        .Turn(Iron, 12, 0, (0.385, 0.22), (0.4, 0.3)).Turn(Iron, 12, 0, (0.405, 0.7), (0.39, 0.78));

    /// <summary>
    /// The copper tank begins at 0.5, exactly where the iron firebox ends, and narrows into its own
    /// chimney. The golden band is 0.015 wider than the tank, so that it stays visible.
    /// </summary>
    private static void Boiler(MeshBuilder m) => m
        .Turn(Iron, 10, 0.03, (0.42, 0), (0.4, 0.5), (0, 0.5)).Block(0.34, 0.24, 0.1, Fixed(0xFF9A3C), y: 0.12, z: 0.37, round: 0.02)
        .Turn(CopperPipe, 12, 0.06, (0.36, 0.5), (0.46, 0.7), (0.46, 1.4), (0.2, 1.75), (0.1, 1.8), (0.1, 2.1), (0.16, 2.2), (0, 2.2))
        .Turn(Gold, 12, 0, (0.475, 1), (0.475, 1.1));

    /// <summary>
    /// Each towel starts where the one below ends: 0.45, 0.58, 0.71. Changing a thickness means
    /// moving all that lies above it.
    /// </summary>
    private static void Towels(MeshBuilder m) => m
        .Turn(Oak, 9, 0.04, (0.28, 0), (0.25, 0.45), (0, 0.45)).Block(0.55, 0.13, 0.42, White, y: 0.45).Block(0.5, 0.13, 0.4, Sky, y: 0.58, yaw: 12)
        .Block(0.46, 0.12, 0.36, Rose, y: 0.71, yaw: -8);

    /// <summary>Brims with foam, and has a duck on top.</summary>
    private static void Tub(MeshBuilder m) => m
        .Turn(Rose, 12, 0.05, (0.38, 0), (0.52, 0.6), (0, 0.6))
        .Ball(0, 0.65, 0, 0.36, Foam).Ball(0.3, 0.62, 0.12, 0.22, Foam).Ball(-0.28, 0.62, 0.16, 0.24, Foam).Ball(0, 0.62, -0.3, 0.22, Foam).Melt(0.08, 0.02)
        .Tube(0, 1.1, -0.1, 0, 1.08, 0.08, 0.13, 0.17, Gold).Ball(0, 1.32, 0.14, 0.12, Gold).Melt(0.05).Block(0.13, 0.05, 0.14, Terracotta, y: 1.27, z: 0.28);

    /// <summary>
    /// An empty shell, so that it can also stand dry. The long sides take opposite pitches to
    /// mirror each other, and the feet reach 0.14, just into the floor that starts at 0.13.
    /// </summary>
    private static MeshBuilder Trough(this MeshBuilder m, uint paint) => m
        .Block(1.66, 0.08, 0.66, Walnut, y: 0.13, round: 0).Block(1.8, 0.5, 0.12, paint, y: 0.12, z: 0.36, pitch: 8).Block(1.8, 0.5, 0.12, paint, y: 0.12, z: -0.36, pitch: -8)
        .Pair(0.84, end => end.Block(0.12, 0.5, 0.72, paint, y: 0.12)).Pair(0.55, foot => foot.Block(0.2, 0.14, 0.9, Walnut));

    /// <summary>
    /// The feed is a roll of radius 0.26 lying at height 0.36, so its top is at 0.62. Cakes relies
    /// on that number.
    /// </summary>
    private static MeshBuilder Manger(this MeshBuilder m, uint feed, uint paint) => m
        .Block(2, 0.14, 0.8, Oak, y: 0.15).Block(2.1, 0.45, 0.12, paint, y: 0.15, z: 0.42, pitch: 12).Block(2.1, 0.45, 0.12, paint, y: 0.15, z: -0.42, pitch: -12)
        .Pair(1, end => end.Block(0.14, 0.62, 0.95, Oak)).Tube(-0.7, 0.36, 0, 0.7, 0.36, 0, 0.26, 0.26, feed).Fluff(0.24, 0.06, 60, 0.36, 0.06, 0.2);

    /// <summary>
    /// The posts' front faces are at z -0.48, just behind the deepest parts of Trough and Manger.
    /// Garland and Crown are placed by this roof's height and do not follow it.
    /// </summary>
    private static MeshBuilder Canopy(this MeshBuilder m, uint colour) => m
        .Put(posts => posts.Pair(1.1, post => post.Block(0.14, 2.2, 0.14, Oak)), z: -0.55).Awning(2.6, 0.7, 0.3, colour, Cream, 2.25, -0.65);

    /// <summary>Along the top of a canopy, since that is what the camera sees of it.</summary>
    private static MeshBuilder Garland(this MeshBuilder m, uint blossoms) => m.Overgrowth(0, 2.3, -0.6, 3.2, 0.5, blossoms).Overgrowth(0.1, 2.32, -0.6, 2.6, 0.4, White);

    /// <summary>Ripe oats, tied round the middle.</summary>
    private static void Sheaf(MeshBuilder m) => m
        .Around(11, 0, stalk => stalk
            .Beam(0, 0, 0.2, 0, 0.45, 0.06, Straw, 0.06, round: 0).Beam(0, 0.45, 0.06, 0, 0.85, 0.2, Hay, 0.05, round: 0)
            .Beam(0, 0.82, 0.19, 0, 1.05, 0.33, Cut, 0.11, round: 0.04))
        .Turn(Berry, 8, 0, (0.12, 0.4), (0.12, 0.5));

    private static void Cakes(MeshBuilder m)
    {
        // Five cakes from x -0.72 to 0.72, on top of the manger's feed. Even ones lie at z -0.1
        // and odd ones at 0.06, so that the row zigzags.
        for (var i = 0; i < 5; i++) m.Put(Cake, 0.36 * i - 0.72, 0.62, i % 2 * 0.16 - 0.1);
    }

    /// <summary>
    /// Its top is at 0.11, the height at which "honey_cakes" sets the fourth cake on the other
    /// three.
    /// </summary>
    private static void Cake(MeshBuilder m) => m.Turn(Honey, 8, 0.03, (0.12, 0), (0.13, 0.1), (0, 0.11)).Bead(0, 0.13, 0, 0.05, Apple);

    /// <summary>
    /// Marks the richest trough and feeder. Both have a canopy, without which the star would hang
    /// in the air.
    /// </summary>
    private static void Crown(MeshBuilder m) => m.Put(Parts.Star, 0, 2.75, -0.4, yaw: 90, scale: 0.8);

    /// <summary>
    /// The leaves reach down to 0.26, below the pot's closed top at 0.34, so the ball looks rooted
    /// and not laid on.
    /// </summary>
    private static MeshBuilder Pot(this MeshBuilder m, uint leaves) => m
        .Turn(Terracotta, 9, 0.03, (0.17, 0), (0.25, 0.34), (0, 0.34)).Ball(0, 0.5, 0, 0.24, leaves).Fluff(0.14, 0.04, 30, 0.18, 0.12);

    /// <summary>
    /// The straw top dips from 0.4 at the rim to 0.36 in the middle. Five treats reach 0.27 out,
    /// inside the rim's 0.3, and a sixth rests on them.
    /// </summary>
    private static MeshBuilder Basket(this MeshBuilder m, uint treats) => m
        .Turn(Straw, 9, 0.03, (0.2, 0), (0.3, 0.4), (0, 0.36)).Around(5, 0.16, treat => treat.Bead(0, 0.44, 0, 0.11, treats)).Bead(0, 0.56, 0, 0.11, treats);
}
