using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The stables as a building that one walks into. Its door is toward +z. Side and front walls stand along x, all else at the middle of the hall.</summary>
public static class StableHall
{
    /// <summary>From the middle to the middle of the walls.</summary>
    public const float HalfWidth = 8.9f, HalfDepth = 4.9f;

    /// <summary>Where the door in the back wall is, and how wide each of its leaves.</summary>
    public const float BackDoorX = 0.9f, BackLeaf = 1.1f;

    private const double Eaves = 3.5, Rise = 2.5, Knee = 0.8, Sill = 1.75, Lintel = 2.85, Doorway = 1.5, BoxFronts = -1.6;

    private static readonly uint Plaster = Fixed(0xFCE9C8), Tile = Fixed(0xCDB39C), Glass = Fixed(0xCDEBF2);
    private static readonly double[] BackWindows = [-7.5, -3.4, 3.4, 7.5], SideWindows = [-3, 0.2, 3], Posts = [-8.7, -2.15, 2.15, 8.7];

    public static IEnumerable<Vector3> Lanterns => Posts.Select(x => new Vector3((float)x, 2.45f, (float)BoxFronts + 0.5f));

    public static IEnumerable<Vector3> SunnyWindows => SideWindows.Select(z => new Vector3(HalfWidth, (float)(Sill + Lintel) / 2, (float)z));

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["hall_floor"] = Floor,
        ["hall_back"] = Back,
        ["hall_side"] = Side,
        ["hall_front"] = LowFront,
        ["hall_beams"] = Beams,
        ["hall_lid_left"] = m => Lid(m, 1),
        ["hall_lid_right"] = m => Lid(m, -1),
        ["hall_back_leaf"] = m => Leaf(m, BackLeaf, 2.6),
    };

    /// <summary>Warm bricks in the aisle, boards under the boxes, and the straw that gets everywhere.</summary>
    private static void Floor(MeshBuilder m)
    {
        const int across = 22, rows = 12;
        const double wide = 2.0 * HalfWidth / across, deep = (HalfDepth - BoxFronts) / rows;
        var chance = new Random(7);
        m.Block(2 * HalfWidth, 0.1, 2 * HalfDepth - 0.02, Shade(Tile, 0.8), y: -0.094, round: 0);
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < across - row % 2; i++)
            {
                var color = Shade(Mix(Tile, chance.Next(5) == 0 ? Terracotta : chance.Next(2) == 0 ? Stone : Cut, chance.NextSingle() * 0.42f), 0.96 + chance.NextDouble() * 0.08);
                m.Block(wide - 0.04, 0.1, deep - 0.04, color, (i + 0.5 + row % 2 * 0.5) * wide - HalfWidth, -0.088, BoxFronts + (row + 0.5) * deep, round: 0);
            }
        for (var i = 0; i < 2 * across; i++)
            m.Block(wide / 2 - 0.025, 0.1, HalfDepth + BoxFronts, Shade(Oak, 0.94 + i * 7 % 5 * 0.035), (i + 0.5) * wide / 2 - HalfWidth, -0.088, (BoxFronts - HalfDepth) / 2, round: 0);
        for (var i = 0; i < 260; i++)
        {
            var (x, z) = ((chance.NextDouble() * 2 - 1) * (HalfWidth - 0.4), BoxFronts + 0.1 + Math.Pow(chance.NextDouble(), 3) * 5.8);
            m.Block(0.035, 0.012, 0.2 + chance.NextDouble() * 0.25, i % 3 == 0 ? Cream : Hay, x, 0.012 + i % 5 * 0.002, z, yaw: chance.Next(180), round: 0);
        }
    }

    private static void Back(MeshBuilder m) => m.Put(wall =>
    {
        var (left, right) = (BackDoorX - BackLeaf, BackDoorX + BackLeaf);
        Wall(wall, -HalfWidth, left, BackWindows);
        Wall(wall, right, HalfWidth, BackWindows);
        wall.Block(2 * BackLeaf, Eaves - 2.7, 0.24, Plaster, BackDoorX, 2.7, round: 0).Block(2 * BackLeaf + 0.5, 0.22, 0.36, Walnut, BackDoorX, 2.62)
            .Put(Parts.Horseshoe, BackDoorX, 3.12, 0.2, scale: 0.5)
            .Block(2 * HalfWidth + 0.5, 0.26, 0.44, Walnut, y: Eaves - 0.1);
        foreach (var x in (double[])[-5.45, 5.45]) wall.Put(Rosettes, x, 2.45, 0.2);
    }, z: -HalfDepth);

    private static void Side(MeshBuilder m)
    {
        Wall(m, -HalfDepth, HalfDepth, SideWindows);
        m.Block(2 * HalfDepth + 0.5, 0.26, 0.44, Walnut, y: Eaves - 0.1);
    }

    /// <summary>Boards below, plaster above, and real holes for the windows, so that the sun falls through them.</summary>
    private static void Wall(MeshBuilder m, double from, double to, double[] windows)
    {
        const double half = 0.65, boards = 1.4;
        var (middle, length) = ((from + to) / 2, to - from);
        var count = (int)Math.Round(length / 0.42);
        for (var i = 0; i < count; i++) m.Block(length / count - 0.02, boards, 0.3, Shade(Sage, 0.95 + i * 3 % 4 * 0.03), from + (i + 0.5) * length / count, round: 0);
        m.Block(length, Sill, 0.24, Plaster, middle, round: 0).Block(length, Eaves - Lintel, 0.24, Plaster, middle, Lintel, round: 0)
            .Block(length, 0.1, 0.38, Cream, middle, boards, round: 0.03)
            .Block(0.3, Eaves, 0.38, Oak, from).Block(0.3, Eaves, 0.38, Oak, to);
        var start = from;
        foreach (var x in windows.Where(x => x > from && x < to))
        {
            m.Block(x - half - start, Lintel - Sill, 0.24, Plaster, (start + x - half) / 2, Sill, round: 0)
                .Put(frame => frame
                    .Pair(half, side => side.Block(0.12, Lintel - Sill, 0.32, Oak, round: 0.02))
                    .Block(1.55, 0.1, 0.5, Oak, y: -0.05, round: 0.03).Block(1.45, 0.12, 0.32, Oak, y: Lintel - Sill - 0.06, round: 0.03)
                    .Block(0.06, Lintel - Sill, 0.08, White, round: 0).Block(1.2, 0.06, 0.08, White, y: 0.55, round: 0), x, Sill);
            start = x + half;
        }
        m.Block(to - start, Lintel - Sill, 0.24, Plaster, (start + to) / 2, Sill, round: 0);
    }

    private static void Rosettes(MeshBuilder m)
    {
        foreach (var (x, color) in ((double, uint)[])[(-0.55, Sky), (0, Berry), (0.55, Gold)])
            m.Put(prize => prize
                .Block(0.09, 0.42, 0.03, color, -0.07, -0.45, roll: -10, round: 0).Block(0.09, 0.42, 0.03, color, 0.07, -0.45, roll: 10, round: 0)
                .Put(disc => disc.Turn(color, 10, 0.01, (0.19, 0), (0.17, 0.05), (0, 0.05)).Turn(White, 8, 0, (0.1, 0.05), (0, 0.08)), pitch: 90), x, x == 0 ? 0.15 : 0);
    }

    /// <summary>What stays of one side of the front wall while the roof is open: it hides nothing.</summary>
    private static void LowFront(MeshBuilder m) => m
        .Block(HalfWidth - Doorway, Knee, 0.3, Plaster).Block(HalfWidth - Doorway + 0.1, 0.3, 0.4, Stone)
        .Block(HalfWidth - Doorway + 0.2, 0.12, 0.46, Walnut, y: Knee);

    /// <summary>The timber over the boxes, with its lanterns and a string of flags.</summary>
    private static void Beams(MeshBuilder m)
    {
        const double height = 3.3;
        m.Block(2 * HalfWidth, 0.24, 0.24, Walnut, y: height, z: BoxFronts);
        foreach (var x in Posts)
        {
            m.Block(0.26, height, 0.26, Oak, x, 0, BoxFronts).Block(0.36, 0.3, 0.36, Stone, x, 0, BoxFronts)
                .Beam(x, height + 0.3, BoxFronts + 0.5, x, height + 0.3, -HalfDepth, Oak, 0.2);
            foreach (var side in (int[])[-1, 1])
                if (Math.Abs(x + side) < HalfWidth) m.Beam(x, height - 0.7, BoxFronts, x + side * 0.75, height + 0.05, BoxFronts, Oak, 0.14);
        }
        foreach (var at in Lanterns) m.Put(Lantern, at.X, at.Y, at.Z).Beam(at.X, at.Y + 0.6, at.Z + 0.06, at.X, at.Y + 0.6, BoxFronts, Iron, 0.05, round: 0);
        uint[] colors = [Rose, Honey, Sky, Cream, Sage];
        for (var i = 0; i < 36; i++)
        {
            var sag = 0.16 * Math.Sin((i % 6 + 0.5) / 6 * Math.PI);
            m.Put(flag => flag.Plate(colors[i % colors.Length], 0.02, 0, (-0.16, 0), (0.16, 0), (0, -0.34)), (i - 17.5) * 0.48, height + 0.12 - sag, BoxFronts + 0.16, pitch: -14);
        }
    }

    private static void Lantern(MeshBuilder m) => m
        .Turn(Fixed(0xFFE9A0), 8, 0.03, (0, 0), (0.11, 0), (0.14, 0.28), (0, 0.28)).Turn(Brick, 8, 0.02, (0.16, 0.27), (0, 0.4)).Turn(Iron, 8, 0, (0, -0.04), (0.13, -0.04), (0.13, 0.01))
        .Block(0.03, 0.22, 0.03, Iron, y: 0.38, round: 0);

    /// <summary>One half of the roof, with its gable and its part of the upper front wall: all that would stand between the camera and the horses.</summary>
    private static void Lid(MeshBuilder m, int side)
    {
        const double upper = Eaves - Knee - 0.1, wide = HalfWidth - Doorway;
        m.Roof(HalfWidth + 0.6, 2 * HalfDepth + 1.2, Rise + 0.3, Terracotta, side * (HalfWidth + 0.6) / 2, Eaves + Rise + 0.2, rows: 7)
            .Put(end => end.Gable(2 * HalfDepth, 0.1, Rise - 0.35, Plaster), side * HalfWidth, Eaves, yaw: 90)
            .Put(front => front
                .Block(wide, upper, 0.26, Plaster, side * (Doorway + wide / 2), Knee + 0.1, round: 0)
                .Block(Doorway, 0.7, 0.26, Plaster, side * Doorway / 2, Eaves - 0.7, round: 0).Block(Doorway + 0.31, 0.24, 0.4, Walnut, side * (Doorway + 0.29) / 2, 2.7)
                .Block(0.3, upper, 0.38, Oak, side * Doorway, Knee + 0.1)
                .Put(leaf => Leaf(leaf, 1.4, 2.6), side * 2.4 - 0.7, 0.1, 0.3)
                .Window(side * 4.7, 1.5, 0.12).Window(side * 7.2, 1.5, 0.12), z: HalfDepth);
    }

    /// <summary>Hinged at x = 0.</summary>
    private static void Leaf(MeshBuilder m, double width, double height) => m.Put(leaf => leaf
        .Block(width - 0.02, height, 0.12, Terracotta).Block(width - 0.04, 0.16, 0.18, Cream, y: 0.05, round: 0).Block(width - 0.04, 0.16, 0.18, Cream, y: height - 0.2, round: 0)
        .Block(width - 0.04, 0.14, 0.18, Cream, y: 1.4, round: 0).Block(width * 0.55, 0.6, 0.16, Glass, y: 1.68, round: 0.03)
        .Beam(0.12 - width / 2, 0.2, 0, width / 2 - 0.12, 1.42, 0, Cream, 0.17, 0.13, 0), width / 2);
}
