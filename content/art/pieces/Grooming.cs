/*
 * Draws the turntable and the things used close to a horse, each as a named function on a
 * MeshBuilder. The carrot is public because it serves twice: the tub here sticks it into the hay,
 * and Items lays it in a bunch.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What a horse is shown on and cared for with. All of it is seen from near.</summary>
public static class Grooming
{
    private static readonly uint Orange = Fixed(0xF08A3C);

    /// <summary>
    /// The turntable's rings share their end points, such as (1.3, 0), so the colours change
    /// without a gap. The tub's hoops follow its slanting wall about 0.01 outside it and must move
    /// with that profile.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        // Its top is the ground.
        ["turntable"] = m => m
            .Turn(Honey, 48, 0.04, (1.42, -0.2), (1.5, -0.2), (1.5, -0.02), (1.4, -0.02))
            .Turn(Cream, 48, 0, (1.42, -0.02), (1.34, 0), (1.3, 0))
            .Turn(Cut, 48, 0, (1.3, 0), (0, 0))
            .Around(16, 1.5, stud => stud.Bead(0, -0.11, 0, 0.04, Cream)),

        ["feed_tub"] = m => m
            .Turn(Oak, 18, 0.02, (0, 0), (0.24, 0), (0.31, 0.34), (0.27, 0.34), (0.26, 0.26))
            .Turn(Iron, 18, 0, (0.262, 0.06), (0.274, 0.11)).Turn(Iron, 18, 0, (0.297, 0.23), (0.309, 0.28))
            .Ball(0, 0.2, 0, 0.22, Hay).Fluff(0.08, 0.03, 60, 0.2, 0.025, 0.3)
            .Put(Carrot, 0.14, 0.28, 0.1, yaw: 50, pitch: 35).Put(Carrot, -0.12, 0.28, 0.12, yaw: -30, pitch: 40)
            .Bead(0.16, 0.4, -0.1, 0.08, Brick),

        // Both lie flat on what they stroke.
        ["horse_brush"] = m => m
            .Block(0.2, 0.07, 0.36, Walnut, y: 0.08, round: 0.035).Block(0.17, 0.1, 0.32, Hay, y: -0.01, round: 0.015)
            .Block(0.22, 0.035, 0.09, Berry, y: 0.14, round: 0.015),
        ["petting_hand"] = Hand,
    };

    /// <summary>
    /// The tip is at the origin and the crown at 0.26, so whoever places it turns it about its tip.
    /// The leaves start at 0.25, just inside the crown.
    /// </summary>
    public static void Carrot(MeshBuilder m) => m
        .Turn(Orange, 8, 0.01, (0, 0), (0.045, 0.22), (0.03, 0.26), (0, 0.26))
        .Around(3, 0.01, leaf => leaf.Beam(0, 0.25, 0, 0, 0.38, 0.05, Moss, 0.03, round: 0));

    private static void Hand(MeshBuilder m)
    {
        m.Tube(-0.035, 0.04, 0, 0.035, 0.04, 0, 0.06, 0.06, White).Tube(0.07, 0.035, 0, 0.14, 0.02, -0.06, 0.032, 0.028, White);
        // The fingers fan out from 0.05 to 0.065 apart, and the outer two end 0.025 earlier, at z
        // = -0.165 instead of -0.19.
        for (var i = -1; i <= 1; i++) m.Tube(i * 0.05, 0.04, -0.04, i * 0.065, 0.02, -0.19 + 0.025 * Math.Abs(i), 0.03, 0.028, White);
        // Melt works on what came before it, so the glove is melted first and the cuff is added
        // after with a Melt of its own.
        m.Melt(0.014, 0.015).Tube(0, 0.05, 0.08, 0, 0.07, 0.12, 0.06, 0.07, Rose).Melt(0.02, 0.01);
    }
}
