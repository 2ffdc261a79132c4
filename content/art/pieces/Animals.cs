/*
 * Builds small animals and a few props from recipes, delegates looked up by name that add shapes
 * to the MeshBuilder they are given. The entries choose colours and placement while the private
 * methods hold the bodies, so two entries can share one shape. In each of the five bodies Tube and
 * Ball lay down the soft mass, Melt follows, and only then come beads, beak, eyes and blocks. Keep
 * to that order when adding a part.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The small animals of ranch and forest, looking along +z, and what they gather at.</summary>
public static class Animals
{
    /// <summary>
    /// Some serve beyond their names: Beak also colours the legs of hen and chick, and Down the
    /// little frog.
    /// </summary>
    private static readonly uint Comb = Fixed(0xE5484D), Beak = Fixed(0xF7A531), Down = Fixed(0xFFE27A), Fur = Fixed(0xC9A584), Mallard = Fixed(0x2F9C78), FrogGreen = Fixed(0x7FC74A);

    /// <summary>
    /// A name written twice would not fail: the later entry replaces the earlier. Chick and
    /// duckling share one body, raised by 0.04 to stand on legs or lowered by 0.02 without any.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["hen"] = m => m.Hen(White, Cream),
        ["brown_hen"] = m => m.Hen(Copper, Cocoa),
        ["chick"] = m => m.Put(Chick, y: 0.04).Pair(0.04, leg => leg.Block(0.02, 0.08, 0.02, Beak, round: 0)),
        ["duck"] = m => m.Duck(White, White, Cream),
        ["drake"] = m => m.Duck(Silver, Mallard, Cocoa),
        ["duckling"] = m => m.Put(Chick, y: -0.02),
        ["rabbit"] = m => m.Rabbit(Fur),
        ["white_rabbit"] = m => m.Rabbit(Cream),
        ["frog"] = m => m.Frog(FrogGreen),
        ["little_frog"] = m => m.Put(frog => frog.Frog(Down), scale: 0.7),

        ["grain"] = m => m.Litter(40, static (x, z) => new((float)x - 0.5f, 0.04f, (float)z - 0.5f))
            .Turn(Terracotta, 10, 0.02, (0.16, 0), (0.22, 0.1), (0.18, 0.1)).Turn(Honey, 10, 0, (0.19, 0.08), (0, 0.13)),
        ["burrow"] = m => m.Turn(Soil, 9, 0.08, (0.5, 0), (0.32, 0.16), (0.22, 0.1)).Turn(Dark, 9, 0, (0.24, 0.11), (0, 0.111)),
        ["frog_stone"] = m => m.Turn(Stone, 9, 0.05, (0.55, -0.03), (0.46, 0.1), (0, 0.13))
            .Put(second => second.Turn(Stone, 7, 0.04, (0.3, -0.03), (0.22, 0.08), (0, 0.1)), 0.62, 0, 0.2),
        ["duck_house"] = m => m
            .Planking(0.9, 1.1, Oak, y: 0.1).Block(0.56, 0.42, 0.56, White, y: 0.1, z: -0.15).Block(0.24, 0.28, 0.04, Dark, y: 0.1, z: 0.13, round: 0.02)
            .Put(roof => roof.Gable(1.7, 0.1, 0.7, White, 0.75).Put(top => top.Roof(2.1, 2.2, 1, Denim, rows: 2), y: 1, yaw: 90), 0, 0.48, -0.15, scale: 0.34),
    };

    /// <summary>
    /// Here apart is measured from the middle, so 0.075 puts the eyes 0.15 from each other.
    /// </summary>
    private static MeshBuilder Eyes(this MeshBuilder m, double apart, double y, double z, double size = 0.024) => m.Bead(apart, y, z, size, Dark).Bead(-apart, y, z, size, Dark);

    /// <summary>
    /// The wings' colour also goes to the tail. The fourth Comb bead, at y = 0.47, hangs below the
    /// beak, which is pitched 95 and not 90 degrees so that it dips a little.
    /// </summary>
    private static MeshBuilder Hen(this MeshBuilder m, uint feathers, uint wings) => m
        .Tube(0, 0.3, 0.04, 0, 0.33, -0.08, 0.19, 0.16, feathers).Tube(0, 0.38, 0.12, 0, 0.55, 0.17, 0.11, 0.09, feathers)
        .Tube(0, 0.38, -0.17, 0, 0.56, -0.27, 0.1, 0.04, wings).Pair(0.14, wing => wing.Ball(0, 0.32, 0, 0.09, wings)).Melt(0.05, 0.02)
        .Bead(0, 0.66, 0.2, 0.04, Comb).Bead(0, 0.68, 0.15, 0.045, Comb).Bead(0, 0.65, 0.1, 0.04, Comb).Bead(0, 0.47, 0.27, 0.032, Comb)
        .Put(beak => beak.Turn(Beak, 5, 0, (0.04, 0), (0, 0.1)), 0, 0.55, 0.25, pitch: 95).Eyes(0.075, 0.58, 0.225)
        .Pair(0.07, leg => leg.Block(0.03, 0.16, 0.03, Beak, round: 0).Block(0.07, 0.02, 0.1, Beak, round: 0));

    /// <summary>Sitting, with its eyes above everything else.</summary>
    private static MeshBuilder Frog(this MeshBuilder m, uint skin) => m
        .Tube(0, 0.15, -0.1, 0, 0.22, 0.1, 0.17, 0.15, skin).Ball(0.2, 0.1, -0.08, 0.1, skin).Ball(-0.2, 0.1, -0.08, 0.1, skin)
        .Ball(0.09, 0.36, 0.12, 0.07, skin).Ball(-0.09, 0.36, 0.12, 0.07, skin).Melt(0.05, 0.02)
        .Bead(0.1, 0.39, 0.16, 0.055, White).Bead(-0.1, 0.39, 0.16, 0.055, White).Eyes(0.105, 0.4, 0.205, 0.03)
        .Pair(0.13, foot => foot.Block(0.1, 0.03, 0.14, skin, z: 0)).Bead(0, 0.16, 0.16, 0.12, Cream);

    /// <summary>
    /// Returns nothing, unlike the other bodies, so that Put can take it by name. The lowest ball
    /// ends at y = 0.01; raised by 0.04, it still covers the tops of legs 0.08 high.
    /// </summary>
    private static void Chick(MeshBuilder m) => m
        .Ball(0, 0.1, 0, 0.09, Down).Ball(0, 0.2, 0.05, 0.065, Down).Ball(0, 0.14, -0.09, 0.035, Down).Melt(0.035, 0.01)
        .Put(beak => beak.Turn(Beak, 4, 0, (0.025, 0), (0, 0.06)), 0, 0.2, 0.11, pitch: 90).Eyes(0.045, 0.225, 0.095, 0.015);

    /// <summary>
    /// Has no legs: the body reaches down to 0.08 - 0.17 = -0.09, below the ground or water it sits
    /// on. A head colour of its own makes the drake.
    /// </summary>
    private static MeshBuilder Duck(this MeshBuilder m, uint feathers, uint head, uint wings) => m
        .Tube(0, 0.08, 0.08, 0, 0.1, -0.14, 0.17, 0.14, feathers).Tube(0, 0.14, -0.22, 0, 0.24, -0.34, 0.08, 0.03, wings)
        .Pair(0.12, wing => wing.Ball(0, 0.15, 0, 0.09, wings)).Tube(0, 0.2, 0.16, 0, 0.3, 0.18, 0.07, 0.06, head).Ball(0, 0.37, 0.2, 0.095, head).Melt(0.045, 0.015)
        .Block(0.09, 0.04, 0.15, Beak, 0, 0.33, 0.33, round: 0.018).Eyes(0.075, 0.4, 0.255, 0.02);

    /// <summary>
    /// The ears are not mirror images, their tips being at y = 0.6 and 0.61, so they are written
    /// out instead of using Pair. Each has its own Rose bead, which must move with it. The tail
    /// stays White whatever the fur.
    /// </summary>
    private static MeshBuilder Rabbit(this MeshBuilder m, uint fur) => m
        .Tube(0, 0.17, -0.08, 0, 0.18, 0.08, 0.17, 0.12, fur).Ball(0, 0.32, 0.17, 0.11, fur).Ball(0, 0.17, -0.27, 0.07, White)
        .Tube(0.05, 0.42, 0.13, 0.09, 0.6, 0.08, 0.035, 0.042, fur).Tube(-0.05, 0.42, 0.13, -0.08, 0.61, 0.1, 0.035, 0.042, fur).Melt(0.035, 0.012)
        .Bead(0.085, 0.55, 0.125, 0.026, Rose).Bead(-0.075, 0.56, 0.14, 0.026, Rose).Bead(0, 0.31, 0.285, 0.022, Rose).Eyes(0.075, 0.355, 0.245);
}
