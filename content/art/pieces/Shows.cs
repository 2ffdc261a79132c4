using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Where grandmother's horses won their prizes.</summary>
public static class Shows
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["podium"] = m => m
            .Planking(4.8, 1.8, Oak, y: 0.08).Step(0, 0.85, Berry, Gold).Step(-1.55, 0.6, Denim, Steel).Step(1.55, 0.26, Moss, Terracotta),
        ["podium_prizes"] = m => m
            .Put(Cup, 0, 0.9, scale: 1.1).Punnet(-1.55, 0.64, 0, Brick, yaw: 15).Put(Wreath, 1.55, 0.3, scale: 0.7),
        ["podium_flags"] = m => m.Put(Pole, -2.3, 0, -0.75).Put(Pole, 2.3, 0, -0.75).Pennants(-2.3, 2.3, 2.9, -0.75),
    };

    /// <summary>A drum in a skirt of pleats, with its ribbon.</summary>
    private static MeshBuilder Step(this MeshBuilder m, double x, double height, uint cloth, uint metal) => m.Put(step => step
        .Turn(White, 16, 0.03, (0.7, 0), (0.7, height), (0, height)).Turn(metal, 16, 0.02, (0.77, height - 0.08), (0.77, height + 0.03), (0.64, height + 0.03))
        .Turn(cloth, 16, 0, (0.66, height + 0.02), (0, height + 0.021))
        .Around(10, 0.7, pleat => pleat.Block(0.22, height - 0.12, 0.06, cloth, y: 0.08, round: 0))
        .Rosette(0, height * 0.72, 0.8, metal, 0.75), x);

    private static void Cup(MeshBuilder m) => m
        .Block(0.42, 0.16, 0.42, Walnut).Turn(Gold, 12, 0.03, (0.16, 0.16), (0.05, 0.26), (0.06, 0.4), (0.26, 0.58), (0.31, 0.92), (0.26, 0.92), (0.2, 0.7), (0, 0.66))
        .Pair(0.28, handle => handle.Beam(0, 0.84, 0, 0.2, 0.84, 0, Gold, 0.06).Beam(0.2, 0.86, 0, -0.06, 0.54, 0, Gold, 0.06));

    private static void Wreath(MeshBuilder m) => m.Around(7, 0.36, part => part.Overgrowth(0, 0, 0, 0.45, 0.3, White));

    private static void Pole(MeshBuilder m) => m.Block(0.13, 3, 0.13, White).Bead(0, 3.08, 0, 0.12, Gold).Creeper(0, 1.1, 0.08, 0.45, 2, Berry);
}
