/*
 * Builds small props as recipes kept by name. A recipe is a function that draws on the MeshBuilder
 * handed to it, so Journey's letter is looked up only when the hat and letter are drawn; the
 * private methods are shapes the recipes place.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What the garden's two comics tell of. Hat and letter stay on their bench.</summary>
public static class Keepsakes
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["hat_and_letter"] = m => m.Put(StrawHat, 0.3, 0.56, 0.05, yaw: 200).Put(Journey.Recipes["letter"], -0.4, 0.52, yaw: -10),
        ["cake"] = m => m // high and narrow: from above one sees its tiers and candles, and who carries it
            .Turn(Dark, 16, 0.01, (0, 0), (0.28, 0), (0.31, 0.03), (0, 0.03)).Turn(White, 16, 0.03, (0.24, 0.03), (0.24, 0.2), (0, 0.2))
            .Turn(Cocoa, 16, 0.03, (0.17, 0.2), (0.17, 0.35), (0, 0.35)).Turn(White, 12, 0.02, (0.1, 0.35), (0.1, 0.46), (0, 0.46))
            .Around(9, 0.205, berry => berry.Bead(0, 0.22, 0, 0.03, Berry)).Around(5, 0.135, Taper).Put(Taper, y: 0.11),
        ["scissors"] = m => m.Put(Blade, roll: 20).Put(Blade, roll: -20).Bead(0, 0, 0.02, 0.025, Gold),
    };

    /// <summary>
    /// It starts at 0.34, just inside the cocoa tier's top at 0.35; the middle candle, raised by
    /// 0.11, likewise starts 0.01 under the top at 0.46.
    /// </summary>
    private static void Taper(MeshBuilder m) => m
        .Turn(White, 6, 0, (0.018, 0.34), (0.018, 0.45), (0, 0.45)).Shining(flame => flame.Bead(0, 0.485, 0, 0.03, Honey));

    private static void StrawHat(MeshBuilder m) => m
        .Turn(Hay, 18, 0.04, (0, 0), (0.42, 0), (0.4, 0.03), (0.2, 0.06), (0.17, 0.2), (0, 0.23)).Turn(Berry, 18, 0.01, (0.21, 0.05), (0.2, 0.11))
        .Put(Parts.Flower, 0.05, 0.12, -0.22, yaw: 180, pitch: -30, scale: 0.2);

    /// <summary>
    /// The origin is the pivot: rolled 20 degrees either way, two blades cross there. The ring's
    /// profile ends on its first point, which closes it.
    /// </summary>
    private static void Blade(MeshBuilder m) => m.Plate(Steel, 0.015, 0.004, (0, 0.3), (0.025, 0.02), (0, -0.1), (-0.025, 0.02))
        .Put(ring => ring.Turn(Gold, 10, 0.005, (0.035, 0), (0.055, 0), (0.055, 0.02), (0.035, 0.02), (0.035, 0)), 0, -0.15, pitch: 90);
}
