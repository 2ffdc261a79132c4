/*
 * Maps names to recipes for stone debris, most kinds having a plain form, numbered variants and a
 * _hurt form. The recipes are put together from a few parameterised helpers such as Quarried,
 * Slag, Drum and Geode, which take sizes or colours and return the builder so that calls can be
 * chained. Every _hurt entry is a smaller remnant of its kind followed by Shards in a matching
 * colour. Helpers that return nothing, such as Boots, Hat and Amphora, are handed to Put, which
 * places, turns and scales them.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What has fallen or cracked in the garden, and is of stone: each in several shapes, and hurt.</summary>
internal static class Rubble
{
    /// <summary>
    /// Worked out once, when the class is initialised. The recipes read them only when run, so they
    /// are set by then.
    /// </summary>
    private static readonly uint Amethyst = Fixed(0xB48CF0), Quartz = Fixed(0xFFB3D9);

    /// <summary>
    /// Entries are set through the indexer, so a repeated key would silently replace the earlier
    /// recipe instead of throwing. Stacked parts repeat the height of what they stand on: the upper
    /// stone of marble_block_2 sits at 0.42, the height of the lower one. Tilted slabs are put a
    /// little below zero, which buries part of the edge that the tilt lifts.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["slag_heap"] = m => m.Slag(0.55).Put(Parts.Horseshoe, 0.1, 0.72, 0.2, pitch: -50, scale: 0.35),
        ["slag_heap_2"] = m => m.Slag(0.44).Beam(-0.1, 0.2, 0, 0.35, 1.05, 0.1, Rust, 0.09).Beam(0, 0.2, 0, -0.45, 0.85, -0.1, Rust, 0.08),
        ["slag_heap_3"] = m => m.Slag(0.42).Put(Parts.Wheel, 0.25, -0.05, 0, yaw: 60, roll: 25, scale: 0.85),
        ["slag_heap_hurt"] = m => m.Slag(0.3).Shards(Soot),

        ["marble_block"] = m => m.Quarried(1, 0.72, 0.75).Overgrowth(-0.2, 0.72, 0, 0.6, 0.6),
        ["marble_block_2"] = m => m.Quarried(0.95, 0.42, 0.8).Put(top => top.Quarried(0.7, 0.45, 0.55), 0.05, 0.42, 0, yaw: 28),
        ["marble_block_3"] = m => m.Put(slab => slab.Quarried(0.75, 1.1, 0.4).Put(Parts.Flower, 0, 0.7, 0.16, scale: 0.4), y: -0.08, pitch: -16, roll: 7),
        ["marble_block_hurt"] = m => m.Put(half => half.Quarried(0.55, 0.42, 0.6), -0.2, roll: 10).Shards(Marble),

        // From the smithy's own quarry, and harder than the white one.
        ["black_marble"] = m => m.Quarried(0.9, 0.8, 0.75, Black, Gold).Overgrowth(-0.2, 0.8, 0, 0.5, 0.5),
        ["black_marble_2"] = m => m
            .Put(drum => drum.Quarried(0.7, 1, 0.7, Black, Gold), yaw: 45).Put(low => low.Quarried(0.6, 0.35, 0.5, Black, Gold), 0.45, 0, 0.3, yaw: 20),
        ["black_marble_3"] = m => m.Put(slab => slab.Quarried(0.85, 0.95, 0.4, Black, Gold), y: -0.08, pitch: 20, roll: -9),
        ["black_marble_hurt"] = m => m.Put(half => half.Quarried(0.55, 0.42, 0.6, Black, Gold), -0.2, roll: 10).Shards(Black),

        ["fallen_statue"] = m => m.Put(Boots, roll: 5).Creeper(0, 0.25, 0.43, 0.8, 0.5).Overgrowth(0, 0.55, -0.1, 0.6, 0.4),
        ["fallen_statue_2"] = m => m.Put(Boots, 0.35, 0.36, 0, roll: 76, scale: 0.9).Put(Hat, -0.6, 0.02, 0.4, pitch: 14).Overgrowth(0.1, 0.75, 0, 0.7, 0.6),
        ["fallen_statue_3"] = m => m.Block(0.8, 0.5, 0.8, Limestone, roll: 6).Put(Hat, 0, 0.5, 0, roll: 16, scale: 1.2).Creeper(0, 0.3, 0.42, 0.8, 0.5),

        ["ivy_wall"] = m => m.IvyWall(1.3),
        ["ivy_wall_2"] = m => m.IvyWall(0.8).Put(rest => rest.Ashlar(0.55, 0.8, 0.45, Faded).Creeper(0, 0.4, 0.26, 0.6, 0.9), 0.27, 0.8),
        ["ivy_wall_3"] = m => m.IvyWall(0.55).Block(1.1, 0.1, 0.55, Limestone, y: 0.55).Put(Amphora, 0.2, 0.65, 0, yaw: 30),
        ["ivy_wall_hurt"] = m => m.Ashlar(1, 0.42, 0.45, Faded).Overgrowth(0.1, 0.42, 0.1, 0.7, 0.6).Shards(Faded),

        ["cracked_basin"] = m => m.Put(basin => basin.Basin(), y: -0.03, roll: 12, scale: 1.2),
        ["cracked_basin_2"] = m => m.Column(0.55, Limestone).Put(basin => basin.Basin(), 0, 0.5, 0, pitch: 18, scale: 0.95),
        ["cracked_basin_3"] = m => m.Put(Amphora, 0, 0.3, -0.45, pitch: 72).Shards(Turquoise),
        ["cracked_basin_hurt"] = m => m.Put(basin => basin.Basin(), y: -0.08, roll: 35, scale: 0.8).Shards(Turquoise),

        ["crystal_rock"] = m => m.Geode(Amethyst, 1),
        ["crystal_rock_2"] = m => m.Geode(Lagoon, 0.85).Put(small => small.Geode(Lagoon, 0.7), 0.4, 0, 0.25, yaw: 50, scale: 0.55),
        ["crystal_rock_3"] = m => m.Geode(Quartz, 1.2),
        ["crystal_rock_hurt"] = m => m.Put(rest => rest.Geode(Amethyst, 0.45), scale: 0.75).Shards(Amethyst),

        ["old_pillar"] = m => m.Block(0.85, 0.2, 0.85, OldStone).Put(shaft => shaft.Drum(1.45), y: 0.2).Creeper(0, 0.8, 0.33, 0.55, 1.3),
        ["old_pillar_2"] = m => m.Put(shaft => shaft.Drum(1.15), 0, 0.3, -0.55, pitch: 88).Overgrowth(0, 0.6, 0, 0.4, 0.8),
        ["old_pillar_3"] = m => m.Put(
            shaft => shaft.Drum(0.6).Block(0.85, 0.22, 0.85, Limestone, y: 0.6).Overgrowth(0.1, 0.82, 0, 0.7, 0.7),
            y: -0.05,
            roll: 13),
        ["old_pillar_hurt"] = m => m.Drum(0.5).Shards(Limestone),
    };

    /// <summary>All that still stands of a rider in marble: nobody raises his axe against a horse, nor against a face.</summary>
    private static void Boots(MeshBuilder m) => m
        .Block(0.85, 0.45, 0.85, Limestone).Block(0.95, 0.1, 0.95, Marble, y: 0.45)
        .Put(Boot, 0.18, 0.55, -0.08, yaw: 12).Put(Boot, -0.18, 0.55, -0.08, yaw: -12);

    /// <summary>
    /// The foot is 0.46 long and pushed forward by 0.13, so it runs from -0.10 behind to 0.36 in
    /// front and the shaft stands over the heel. The band is 0.03 wider than the shaft, or it would
    /// vanish inside it.
    /// </summary>
    private static void Boot(MeshBuilder m) => m
        .Block(0.22, 0.55, 0.24, Marble, round: 0.07).Block(0.22, 0.18, 0.46, Marble, z: 0.13, round: 0.07).Block(0.25, 0.07, 0.27, Vein, y: 0.46);

    /// <summary>
    /// The crown's edge is at 0.33 and its middle at 0.29, which makes the dent. The band starts at
    /// radius 0.26, just outside the crown, and its closing point on the axis is hidden within.
    /// </summary>
    private static void Hat(MeshBuilder m) => m
        .Turn(Marble, 12, 0.02, (0.5, 0.06), (0.48, 0.02), (0.25, 0.06), (0.22, 0.3), (0.12, 0.33), (0, 0.29))
        .Turn(Vein, 12, 0, (0.26, 0.07), (0.255, 0.13), (0, 0.131));

    private static uint Black => Fixed(0x676176);

    private static uint Faded => Fixed(0xC48F76);

    /// <summary>
    /// Five chips in a ring, 72 degrees apart, of one size whatever the piece. The _hurt recipes
    /// call this on the outer builder, after Put, so the chips do not share the shift, roll or
    /// scale of the remnant.
    /// </summary>
    private static MeshBuilder Shards(this MeshBuilder m, uint color) =>
        m.Around(5, 0.5, side => side.Block(0.26, 0.14, 0.2, color, yaw: 30, roll: 20, round: 0.03), 10);

    /// <summary>
    /// The heap scales with the radius, but the lumps keep their size, so a small heap looks
    /// coarser. At 0.55 the top is 0.55 * 1.3 = 0.715, which is why the horseshoe of slag_heap is
    /// put at 0.72. The foot starts at -0.03 to leave no gap at the ground.
    /// </summary>
    private static MeshBuilder Slag(this MeshBuilder m, double radius) => m
        .Turn(Soot, 7, 0.08, (radius * 1.15, -0.03), (radius * 0.8, radius * 0.8), (0, radius * 1.3))
        .Around(5, radius * 0.75, lump => lump.Block(0.3, 0.28, 0.3, Basalt, y: radius * 0.3, yaw: 25, pitch: 30))
        .Around(3, radius * 0.42, lump => lump.Block(0.2, 0.2, 0.22, Rust, y: radius * 0.9, roll: 35), 30);

    private static MeshBuilder Quarried(this MeshBuilder m, double width, double height, double depth) => m.Quarried(width, height, depth, Marble, Vein);

    /// <summary>
    /// The veins are thin slabs right through the block that must come out a little at its faces.
    /// On top they have 0.006 to spare. In depth the turn takes some away: 1.03 * cos 14° is just
    /// under 1, and the slab's own thickness brings its corner out. A larger yaw needs a larger
    /// factor, or the vein sinks into the stone.
    /// </summary>
    private static MeshBuilder Quarried(this MeshBuilder m, double width, double height, double depth, uint color, uint vein) => m
        .Block(width, height, depth, color, round: 0.06)
        .Block(0.035, height + 0.006, depth * 1.03, vein, width * 0.15, yaw: 14, round: 0)
        .Block(0.025, height + 0.006, depth * 1.02, vein, -width * 0.25, yaw: -10, round: 0);

    /// <summary>Of a lady, in marble.</summary>
    public static void Bust(MeshBuilder m) => m
        .Tube(-0.16, 0.16, 0, 0.16, 0.16, 0, 0.17, 0.17, Marble).Tube(0, 0.2, 0, 0, 0.45, 0, 0.09, 0.09, Marble).Ball(0, 0.58, 0.02, 0.19, Marble)
        .Ball(0, 0.74, -0.14, 0.11, Vein).Ball(0, 0.56, 0.2, 0.045, Marble).Melt(0.07, 0.02);

    /// <summary>
    /// Around with radius 0 gives the wall a creeper on the front and another on the back, each
    /// 0.26 from the middle of a wall 0.45 deep. The growth on top follows the height, so
    /// ivy_wall_2 can set its second stretch at 0.8.
    /// </summary>
    private static MeshBuilder IvyWall(this MeshBuilder m, double height) => m
        .Ashlar(1.1, height, 0.45, Faded).Overgrowth(0, height, 0, 1.1, 0.6).Around(2, 0, side => side.Creeper(0.1, height * 0.6, 0.26, 1, height));

    /// <summary>
    /// The dark beam for the crack and the plants belong to the basin's own frame, so they tilt
    /// with it when a recipe puts it at an angle.
    /// </summary>
    private static MeshBuilder Basin(this MeshBuilder m) => m
        .Bowl(Mix(Turquoise, Limestone, 0.45f), Moss)
        .Beam(0.05, 0.52, 0.5, -0.05, 0.3, 0.38, Soot, 0.05, round: 0)
        .Sedge(6, 0.15, 0.8)
        .Overgrowth(0.25, 0.48, -0.15, 0.5, 0.5);

    /// <summary>
    /// The profile turns back inside the lip, from 1.08 down to 0.9 on the axis, which leaves a
    /// hollow mouth. The cream belt follows the body closely, 0.385 against about 0.381 at height
    /// 0.46, so it must be reshaped along with it.
    /// </summary>
    private static void Amphora(MeshBuilder m) => m
        .Turn(Turquoise, 10, 0.1, (0, 0), (0.18, 0), (0.42, 0.55), (0.16, 0.92), (0.24, 1.08), (0.15, 1.08), (0, 0.9))
        .Turn(Cream, 10, 0, (0.385, 0.46), (0.41, 0.55), (0.37, 0.62));

    /// <summary>
    /// Crystals have no underside, so they start at about 0.2, within the rock. The side ones come
    /// to 0.8 * 0.72 = 0.576 of the middle one's height.
    /// </summary>
    private static MeshBuilder Geode(this MeshBuilder m, uint color, double height) => m
        .Turn(Basalt, 6, 0.08, (0.56, -0.03), (0.45, 0.3), (0, 0.42)).Put(middle => middle.Crystal(color, height), y: 0.2, roll: 6)
        .Around(4, 0.2, side => side.Put(one => one.Crystal(Mix(color, White, 0.3f), height * 0.8), y: 0.18, pitch: 32, scale: 0.72), 20);

    /// <summary>Six flat faces, so that each catches the light by itself.</summary>
    private static void Crystal(this MeshBuilder m, uint color, double height) => m.Around(6, 0, face =>
    {
        var shoulder = (float)height * 0.75f;
        var tip = new Vector3(0, (float)height, 0);
        // Half a side is 0.1 and the distance from the axis 0.1 * √3 = 0.173, the measures of a
        // regular hexagon. Six copies turned by 60 degrees therefore meet edge to edge; changing
        // one number alone opens gaps or makes the faces cross.
        Vector3 left = new(-0.1f, shoulder, 0.173f), right = new(0.1f, shoulder, 0.173f);
        // The three triangles run the same way round, anticlockwise seen from outside, so that
        // they face outwards together. Keep that order when changing a corner.
        face.Triangle(left with { Y = 0 }, right with { Y = 0 }, right, color);
        face.Triangle(left with { Y = 0 }, right, left, color);
        face.Triangle(left, right, tip, Mix(color, White, 0.45f));
    });

    /// <summary>
    /// The flutes reach from 0.22 to 0.32, past the darker core of 0.29, which shows in the gaps
    /// between them. The core is closed underneath because old_pillar_2 lays the drum on its side.
    /// </summary>
    private static MeshBuilder Drum(this MeshBuilder m, double height) => m
        .Turn(Shade(Limestone, 0.85), 10, 0.02, (0, 0), (0.29, 0), (0.28, height), (0, height + 0.06))
        .Around(10, 0.27, flute => flute.Block(0.11, height, 0.1, Limestone, round: 0));
}
