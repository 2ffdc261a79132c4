using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What is in the barn, and the parts of it that move.</summary>
public static class Barn
{
    private const int Rows = 5, InRow = 10;
    private const double Wall = -5.16, FirstNail = 2.35, Apart = 0.46, Lowest = 1.45, RowHeight = 0.37;

    /// <summary>From hinge to hinge.</summary>
    public const float DoorWidth = 4.36f;

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        // Both are measured from the middle of the barn. The first nail beside the back door stays empty.
        // A piece for each side of the back door. It fades with its horseshoes for whoever is behind it, and the rest of the barn stays.
        ["barn_back_left"] = m => HorseshoeWall(m, first: 0),
        ["barn_back_right"] = m => HorseshoeWall(m, first: 1),
        ["own_horseshoe"] = m => m.Put(shoe => Shoe(shoe, Gold), FirstNail, Lowest, Wall + 0.02, scale: 1.2),

        // Shut until its key turns. Then the lintel stays, and each leaf swings.
        ["barn_door"] = m => m.Put(WideLeaf, -DoorWidth / 2).Put(WideLeaf, DoorWidth / 2, yaw: 180).Put(Lintel),
        ["barn_door_leaf"] = WideLeaf,
        ["barn_lintel"] = Lintel,

        ["barn_sill"] = m => m.Block(4.3, 0.05, 0.5, Weathered, round: 0.02),

        // Hinged at x = 0.
        ["barn_leaf"] = m => m
            .Block(2.04, 1.15, 0.12, Walnut, 1.04, 0.14)
            .Block(2.06, 0.16, 0.18, Cream, 1.04, 0.13, round: 0).Block(2.06, 0.16, 0.18, Cream, 1.04, 1.16, round: 0)
            .Beam(0.15, 0.3, 0, 1.93, 1.16, 0, Cream, 0.17, round: 0).Beam(0.15, 1.16, 0, 1.93, 0.3, 0, Cream, 0.17, round: 0),

        // A frame, with a crib for hay on one side and a bench for bags on the other.
        ["hay_press"] = m => m
            .Block(1.5, 0.55, 1, Oak, y: 0.2).Pair(0.68, legs => legs.Block(0.16, 1.9, 0.16, Walnut, z: 0.38).Block(0.16, 1.9, 0.16, Walnut, z: -0.38))
            .Block(1.6, 0.16, 0.34, Walnut, y: 1.85).Pair(0.68, beam => beam.Block(0.18, 0.14, 0.95, Walnut, y: 1.8))
            .Block(1.7, 0.1, 0.9, Pine, -1.7, 0.45, -0.5).Put(bench => bench.Pair(0.72, leg => leg.Block(0.12, 0.46, 0.8, Oak)), -1.7, 0, -0.5)
            .Put(HayCrib, 1.45, 0, 0.1),
        ["press_ram"] = m => m.Block(1.1, 0.4, 0.72, Hay, round: 0.1).Block(1.18, 0.14, 0.8, Brick, y: 0.4).Block(0.5, 0.08, 0.4, Iron, y: 0.54),
        ["press_wheel"] = m => m
            .Turn(Steel, 8, 0.02, (0.07, -0.85), (0.07, 0.1), (0, 0.1))
            .Turn(Brick, 16, 0.03, (0.42, 0), (0.52, 0), (0.52, 0.1), (0.42, 0.1), (0.42, 0))
            .Around(4, 0.24, spoke => spoke.Block(0.07, 0.06, 0.44, Iron, y: 0.02, round: 0))
            .Around(4, 0.47, grip => grip.Block(0.08, 0.24, 0.08, Cream, y: 0.08)).Bead(0, 0.12, 0, 0.11, Gold),

        ["trash_can"] = m => m
            .Turn(Sage, 12, 0.04, (0, 0), (0.34, 0), (0.42, 0.85), (0.36, 0.85), (0.34, 0.6)).Turn(Dark, 12, 0, (0.36, 0.7), (0, 0.7))
            .Turn(Cream, 12, 0.02, (0.37, 0.2), (0.385, 0.2), (0.39, 0.27), (0.37, 0.27))
            .Turn(Cream, 12, 0.02, (0.4, 0.62), (0.425, 0.62), (0.43, 0.69), (0.4, 0.69)),

        // Hinged at its back edge.
        ["trash_lid"] = m => m.Put(lid => lid
            .Turn(Shade(Sage, 0.9), 12, 0.03, (0, 0), (0.46, 0), (0.46, 0.07), (0.2, 0.17), (0, 0.18)).Block(0.26, 0.08, 0.08, Cream, y: 0.18), z: 0.42),
    };

    /// <summary>Closed at its ends, and with a board under the hay: whoever stepped in would be held between its sides.</summary>
    private static void HayCrib(MeshBuilder m) => m
        .Block(1.05, 0.12, 2, Weathered).Pair(0.52, side => side.Block(0.08, 0.42, 2, Pine))
        .Put(boards => boards.Around(2, 0.95, end => end.Block(0.96, 0.4, 0.08, Pine))).Block(0.96, 0.37, 0.08, Weathered);

    private static void Lintel(MeshBuilder m) => m.Block(4.5, 0.4, 0.2, Cream, y: 2.9);

    /// <summary>Hinged at x = 0.</summary>
    private static void WideLeaf(MeshBuilder m) => m.Put(leaf => leaf
        .Block(2.16, 2.8, 0.14, Walnut).Block(2.1, 0.2, 0.2, Cream, y: 0.05, round: 0).Block(2.1, 0.2, 0.2, Cream, y: 2.55, round: 0)
        .Beam(-0.9, 0.3, 0.05, 0.9, 2.5, 0.05, Cream, 0.18, round: 0).Beam(-0.9, 0.3, -0.05, 0.9, 2.5, -0.05, Cream, 0.18, round: 0), 1.08, 0.1);

    private static void HorseshoeWall(MeshBuilder m, int first)
    {
        var side = first == 0 ? 1 : -1;
        m.Put(wall => wall.BoardedWall(5.3, 3.2, y: 0.1), side * 4.35, 0, -5.35, yaw: first * 180)
            .Block(0.36, 3.2, 0.42, Cream, side * 1.75, 0, -5.35).Block(7.05, 0.14, 0.42, Cream, side * 3.525, 3.25, -5.35);
        for (var i = first; i < 2 * Rows * InRow; i += 2)
        {
            var (row, column) = (i / 2 / InRow, i / 2 % InRow);
            var (x, y) = (side * (FirstNail + column * Apart), Lowest + row * RowHeight);
            m.Block(0.035, 0.035, 0.08, Dark, x, y + 0.1, Wall, round: 0);
            if (i == 0) continue;
            var color = i * 7 % 5 == 0 ? Honey : i % 3 == 0 ? Steel : Cream;
            m.Put(shoe => Shoe(shoe, color), x, y, Wall, roll: i * 37 % 17 - 8).Block(0.18, 0.05, 0.02, Straw, x, y - 0.17, Wall - 0.02, round: 0);
        }
    }

    /// <summary>Of a few blocks, since there are so many.</summary>
    private static void Shoe(MeshBuilder m, uint color)
    {
        static (double X, double Y) Bend(int i) => (0.105 * Math.Sin(i * 1.05 - 2.62), 0.12 * Math.Cos(i * 1.05 - 2.62));
        for (var i = 0; i < 5; i++) m.Beam(Bend(i).X, Bend(i).Y, 0, Bend(i + 1).X, Bend(i + 1).Y, 0, color, 0.05, round: 0);
    }
}
