using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What moves when the garden works: the parts of its machines, and tools, whose handles lie along y.</summary>
internal static class Workings
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["trip_hammer"] = m => m.Beam(0, 0, -0.25, 0, 0.04, 1, Oak, 0.13).Block(0.3, 0.44, 0.3, Basalt, y: -0.18, z: 1).Block(0.32, 0.08, 0.32, Steel, y: -0.2, z: 1),
        ["trip_hammer_post"] = m => m.Pair(0.17, post => post.Block(0.16, 1.5, 0.22, Walnut)).Block(0.7, 0.2, 0.5, Basalt).Beam(-0.3, 1.32, 0, 0.3, 1.32, 0, Soot, 0.08),
        ["glowing_shoe"] = m => m.Put(shoe => shoe.Shoe(Ember), pitch: -90, scale: 0.5),
        ["mill_screw"] = Screw,
        ["mill_apples"] = m => m.Around(7, 0.34, apple => apple.Apple(0, 0.02, 0, 0.13)),
        ["hand_hammer"] = m => m.Block(0.045, 0.46, 0.045, Oak, y: -0.08, round: 0.01).Block(0.11, 0.11, 0.24, Basalt, y: 0.32, round: 0.02),
        ["hand_comb"] = Comb,
    };

    private static void Screw(MeshBuilder m) => m
        .Turn(Pine, 12, 0.02, (0, 0.08), (0.3, 0.08), (0.3, 0.16), (0, 0.16)).Turn(Steel, 8, 0, (0.1, 0.1), (0.1, 1.1), (0, 1.1))
        .Put(handle => handle.Around(4, 0, spoke => spoke.Beam(0, 0, 0, 0, 0, 0.55, Oak, 0.08).Bead(0, 0, 0.58, 0.09, Crimson)), y: 1.05);

    private static void Comb(MeshBuilder m)
    {
        m.Block(0.03, 0.36, 0.05, Gold, y: -0.06, round: 0.01);
        for (var i = 0; i < 5; i++) m.Block(0.02, 0.025, 0.1, Gold, y: 0.08 + i * 0.048, z: 0.06, round: 0);
    }
}
