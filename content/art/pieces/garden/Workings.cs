/*
 * Builds the moving parts of machines, the things in the bath and two hand tools. Recipes maps
 * each name to a lambda or to one of the methods below, which work alone and share nothing but the
 * builder they are given. Pieces are laid out about their own origin: it lies inside the handles
 * of both tools, and on the axis of the screw. Shifting a part's numbers therefore also shifts it
 * against the point by which the piece is placed.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What moves when the garden works: the parts of its machines, what floats in a bath, and tools, whose handles lie along y.</summary>
internal static class Workings
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["trip_hammer"] = m => m.Beam(0, 0, -0.25, 0, 0.04, 1, Oak, 0.13).Block(0.3, 0.44, 0.3, Basalt, y: -0.18, z: 1).Block(0.32, 0.08, 0.32, Steel, y: -0.2, z: 1),
        ["trip_hammer_post"] = m => m.Pair(0.17, post => post.Block(0.16, 1.5, 0.22, Walnut)).Block(0.7, 0.2, 0.5, Basalt).Beam(-0.3, 1.32, 0, 0.3, 1.32, 0, Soot, 0.08),
        ["glowing_shoe"] = m => m.Put(shoe => shoe.Shoe(Ember), pitch: -90, scale: 0.5),
        ["mill_screw"] = Screw,
        ["mill_apples"] = m => m.Around(7, 0.34, apple => apple.Apple(0, 0.02, 0, 0.13)),
        ["bath_foam"] = BathFoam,
        ["bath_duck"] = Duck,
        ["hand_hammer"] = m => m.Block(0.045, 0.46, 0.045, Oak, y: -0.08, round: 0.01).Block(0.11, 0.11, 0.24, Basalt, y: 0.32, round: 0.02),
        ["hand_comb"] = Comb,
    };

    /// <summary>
    /// Both profiles begin or end at radius 0, which closes the ends that show. The shaft starts
    /// inside the disc, and the spokes cross it 5 cm below its top.
    /// </summary>
    private static void Screw(MeshBuilder m) => m
        .Turn(Pine, 12, 0.02, (0, 0.08), (0.3, 0.08), (0.3, 0.16), (0, 0.16)).Turn(Steel, 8, 0, (0.1, 0.1), (0.1, 1.1), (0, 1.1))
        .Put(handle => handle.Around(4, 0, spoke => spoke.Beam(0, 0, 0, 0, 0, 0.55, Oak, 0.08).Bead(0, 0, 0.58, 0.09, Crimson)), y: 1.05);

    /// <summary>Where the water meets a horse that sits in it.</summary>
    private static void BathFoam(MeshBuilder m)
    {
        const int Clumps = 30;
        for (var i = 0; i < Clumps; i++)
        {
            // SinCos returns the sine first, so the ring starts in front, at +z. It is an oval,
            // 0.38 to each side and 0.7 ahead and behind.
            var (side, ahead) = Math.SinCos(i * Math.Tau / Clumps);
            // Pushes clumps out by 0, 10 or 20 percent in turn. 30 divides by 3, so the pattern
            // also closes where the ring meets itself.
            var outward = 1 + i % 3 * 0.1;
            m.Bead(0.38 * side * outward, 0, 0.7 * ahead * outward, 0.07 + i * 7 % 4 * 0.022, i % 5 == 0 ? Blush : Foam);
        }
    }

    /// <summary>
    /// Melt joins body and head only. Beak and eyes follow it and stay crisp: the eyes lie on the
    /// surface of the head, and the beak is half sunk in it.
    /// </summary>
    private static void Duck(MeshBuilder m) => m
        .Tube(0, 0.05, 0.03, 0, 0.12, -0.14, 0.14, 0.05, Lemon).Ball(0, 0.23, 0.08, 0.095, Lemon).Melt(0.035, 0.02)
        .Block(0.1, 0.04, 0.1, Ember, y: 0.19, z: 0.18, round: 0.015).Bead(0.07, 0.26, 0.14, 0.02, Soot).Bead(-0.07, 0.26, 0.14, 0.02, Soot);

    private static void Comb(MeshBuilder m)
    {
        m.Block(0.03, 0.36, 0.05, Gold, y: -0.06, round: 0.01);
        // Teeth are 0.025 thick and 0.048 apart, and start 1.5 cm inside the back. The fifth ends
        // at 0.297, just below the back's end at 0.3, so a sixth would need a longer one.
        for (var i = 0; i < 5; i++) m.Block(0.02, 0.025, 0.1, Gold, y: 0.08 + i * 0.048, z: 0.06, round: 0);
    }
}
