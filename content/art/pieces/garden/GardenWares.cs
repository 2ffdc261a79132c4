/*
 * Draws the small goods of the garden: Recipes maps a name to a delegate that fills the
 * MeshBuilder it is given. Shapes that need several steps, such as Shoe, Apple, Bow and Jar, are
 * extension methods that return the builder, so recipes can chain them or set them down with Put
 * at another scale and angle.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What is carried in the garden.</summary>
internal static class GardenWares
{
    /// <summary>
    /// In posy the Bloom shares the middle of the green Bead and is 0.02 larger in radius, so the
    /// blossoms rest just outside it; change the two together.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["iron_bar"] = IronBar,
        // Golden like those on the signs: behind the saddle they are small, and grey ones would look like iron.
        ["horseshoe_set"] = m => m.Put(shoe => shoe.Shoe(Silver), y: 0.04, pitch: -90, scale: 0.42)
            .Put(shoe => shoe.Shoe(Gold), y: 0.12, yaw: 25, pitch: -90, scale: 0.46),
        ["red_apple"] = m => m.Apple(0, 0.15, 0, 0.16),
        ["fruit_bucket"] = m => m.Turn(Verdigris, 10, 0.02, (0, 0), (0.13, 0), (0.17, 0.24), (0, 0.24))
            .Apple(0.07, 0.28, 0.03, 0.085).Bead(-0.07, 0.28, 0.05, 0.085, Lemon).Bead(0, 0.29, -0.07, 0.085, Ember),
        ["posy"] = m => m.Turn(Cream, 7, 0, (0.03, 0), (0.15, 0.27), (0, 0.27)).Bead(0, 0.28, 0, 0.13, Ivy).Bloom(0, 0.28, 0, 0.15, 9, 0.08, Pink, Lemon),
        ["lavender_posy"] = m => m.Turn(Cream, 7, 0, (0.03, 0), (0.1, 0.2), (0, 0.2)).Around(5, 0.07, stalk => stalk.Beam(0, 0.18, 0, 0.06, 0.3, 0, Ivy, 0.03)
            .Beam(0.06, 0.28, 0, 0.11, 0.52, 0, Violet, 0.09)).Beam(0, 0.28, 0, 0, 0.58, 0, Lilac, 0.1),
        ["ribbon_bow"] = m => m.Put(bow => bow.Bow(Crimson), y: 0.22, scale: 0.68),
        ["bath_salts"] = m => m.Jar(Blush),
        ["clay_mask"] = m => m.Put(bowl => bowl.Bowl(Terracotta, Sage), scale: 0.32).Bead(0, 0.15, 0, 0.1, Sage).Beam(0, 0.18, 0, 0.12, 0.36, 0, Pine, 0.04),
    };

    /// <summary>
    /// The upper block starts at 0.09, sunk 0.01 into the lower one, so the two faces never
    /// coincide.
    /// </summary>
    public static void IronBar(MeshBuilder m) => m.Block(0.2, 0.1, 0.42, Soot, round: 0.02).Block(0.16, 0.07, 0.36, Basalt, y: 0.09, round: 0.02);

    /// <summary>Upright and open below, 0.8 across.</summary>
    public static MeshBuilder Shoe(this MeshBuilder m, uint color)
    {
        // The angle is measured from the top and runs from -2.64 at 0 to 2.64 at 8, with the crown
        // at 4; the remaining radian or so is the opening.
        static (double X, double Y) Bend(double i) => (0.34 * Math.Sin(i * 0.66 - 2.64), 0.38 * Math.Cos(i * 0.66 - 2.64));
        // Each beam runs 0.15 of a step past both its joints, so that straight pieces leave no
        // notches on the outside of the bend.
        for (var i = 0; i < 8; i++) m.Beam(Bend(i - 0.15).X, Bend(i - 0.15).Y, 0, Bend(i + 1.15).X, Bend(i + 1.15).Y, 0, color, 0.14, 0.17, 0);
        return m;
    }

    /// <summary>
    /// The leaf is sized and placed by the radius, so it fits an apple of any size: at 0.16 it is
    /// 0.112 long and lies 0.048 off the middle.
    /// </summary>
    public static MeshBuilder Apple(this MeshBuilder m, double x, double y, double z, double radius, uint? color = null) =>
        m.Bead(x, y, z, radius, color ?? Crimson)
            .Block(radius * 0.7, radius * 0.15, radius * 0.4, YoungIvy, x + radius * 0.3, y + radius, z, roll: 25, round: 0);

    /// <summary>Upright about its knot, half a metre across.</summary>
    public static MeshBuilder Bow(this MeshBuilder m, uint color) => m.Bead(0, 0, 0, 0.075, Gold).Pair(0, side => side
        .Plate(color, 0.1, 0.03, (0, 0), (0.2, 0.17), (0.28, 0.08), (0.28, -0.08), (0.2, -0.13))
        .Beam(0.02, -0.02, 0, 0.15, -0.3, 0, Shade(color, 0.85), 0.04, 0.1, 0));

    /// <summary>
    /// The glass ends in an open neck of 0.07, which the wider lid covers from just below its edge.
    /// The white label is a band about 0.009 outside the wall, so the glass does not cut through
    /// it.
    /// </summary>
    public static MeshBuilder Jar(this MeshBuilder m, uint color) => m
        .Turn(color, 9, 0.04, (0, 0), (0.13, 0), (0.14, 0.22), (0.07, 0.29)).Turn(Oak, 8, 0.01, (0.08, 0.28), (0.085, 0.36), (0, 0.36))
        .Turn(White, 9, 0, (0.142, 0.08), (0.146, 0.16));
}
