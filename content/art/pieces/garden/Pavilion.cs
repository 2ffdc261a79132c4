/*
 * Maps piece names to recipes, each an action that adds its shapes to the MeshBuilder it is
 * handed. Nothing is built until a recipe is run, which then passes the builder down a chain of
 * extension methods, with Floor and Mats borrowed from Smithy. The salon and salon_top entries
 * share one set of coordinates, so that a mirror from the tops rests at 0.9, the height of the
 * back board that Dresser sets behind its table.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The hair pavilion: white marble, lilac, gold.</summary>
internal static class Pavilion
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["pavilion"] = Rotunda,
        ["flower_table"] = m => m.Slab(Marble, Limestone).Urn(Marble, Pink, Lemon, 1.45).Urn(Marble, Violet, White, -1.45),
        ["lavender_table"] = m => m.Slab(Marble, Limestone).Urn(Marble, Violet, Lilac, 1.4),
        ["lavender_step"] = m => m.Put(step => step.Block(2.1, 0.1, 0.42, Marble, y: 0.4).Pair(0.9, foot => foot.Block(0.2, 0.42, 0.36, Vein)), z: -1.35),
        ["salon_1"] = m => m.Floor(Marble).Mats(Blush).Dresser(),
        ["salon_2"] = m => m.Floor(Marble).Mats(Lilac).Dresser(),
        ["salon_3"] = m => m.Floor(Marble).Mats(Violet).Dresser(),
        ["salon_top_1"] = m => m.Mirror(Marble),
        ["salon_top_2"] = m => m.Mirror(Gold).Colonnade().Combs(),
        ["salon_top_3"] = m => m.Mirror(Gold).Colonnade().Combs().Garland(),
    };

    private static void Rotunda(MeshBuilder m)
    {
        for (var step = 0; step < 3; step++)
            m.Turn(Shade(Marble, 0.9 + step * 0.04), 24, 0.03, (3.1 - step * 0.35, 0), (3.1 - step * 0.35, 0.17 * (step + 1)), (0, 0.17 * (step + 1)));
        // Columns of 2.6 rise from 0.5, a hair inside the top step at 0.51, and end at 3.1, where
        // the ring above begins. The 22.5 degrees are half a bay.
        m.Put(ring => ring.Around(8, 2, column => column.Column(2.6, Marble, 0.17), 22.5), y: 0.5);
        m.Turn(Marble, 24, 0.03, (1.7, 3.1), (2.25, 3.1), (2.25, 3.4), (2.45, 3.45), (2.45, 3.58), (0, 3.58)).Turn(Gold, 24, 0, (2.26, 3.2), (2.26, 3.28));
        m.Turn(Mix(Lilac, Marble, 0.35f), 24, 0.3, (2.1, 3.55), (1.95, 4.2), (1.3, 4.9), (0, 5.2))
            .Turn(Gold, 10, 0.03, (0.3, 5.1), (0.08, 5.4), (0, 5.8))
            .Bead(0, 5.55, 0, 0.17, Gold);
        // The ribs retrace the dome's profile, so the two must change together. The same 22.5
        // degrees put them right above the columns.
        m.Around(8, 0, rib => rib.Beam(0, 3.58, 2.1, 0, 4.2, 1.93, Marble, 0.12)
            .Beam(0, 4.2, 1.93, 0, 4.87, 1.3, Marble, 0.12)
            .Beam(0, 4.87, 1.3, 0, 5.17, 0.2, Marble, 0.12), 22.5);
        m.Around(8, 2.38, bay => bay.Overgrowth(0.8, 3.58, -0.15, 0.8, 0.4, Lilac)
            .Tassel(0.55, 3.5, 0, 0.7, Violet)
            .Tassel(0.8, 3.5, -0.05, 1, Lilac)
            .Tassel(1.05, 3.5, -0.15, 0.6, Lilac));
        // The creepers cling to two of the columns: 2 * sin 67.5° is 1.85 and 2 * cos 67.5° is
        // 0.77, and z adds about 0.21 to bring them out in front.
        m.Put(Stonework.RearingHorse, y: 0.5, yaw: 70, scale: 0.95).Creeper(1.85, 1.5, 0.98, 0.45, 2, Pink).Creeper(-0.77, 1.3, 2.06, 0.45, 1.6, Pink);
    }

    private static MeshBuilder Dresser(this MeshBuilder m) => m
        .Slab(Marble, Vein, -2).Block(1.7, 0.9, 0.12, Vein, z: -2.55).Urn(Marble, Pink, White, 1.55, 0, -1.9).Urn(Marble, Lilac, White, -1.55, 0, -1.9);

    private static MeshBuilder Mirror(this MeshBuilder m, uint frame) =>
        m.Niche(0, 0.9, -2.55, 1.5, 1.6, Fixed(0xBFE6F2), frame).Beam(-0.35, 1.4, -2.47, 0.2, 2.1, -2.47, White, 0.02, 0.1, 0);

    private static MeshBuilder Colonnade(this MeshBuilder m) =>
        m.Column(2.7, Marble, 0.16, 2.05, -2.55).Column(2.7, Marble, 0.16, -2.05, -2.55).Awning(4.7, 0.8, 0.3, Lilac, White, 3.05, -2.85, 11);

    private static MeshBuilder Combs(this MeshBuilder m) => m.Put(both => both.Pair(1.4, comb =>
    {
        comb.Block(0.7, 0.14, 0.06, Gold, y: 0.3);
        // The teeth end at 0.3, where the back begins; the outermost reaches 0.325 sideways,
        // inside the back's half width of 0.35.
        for (var i = -3; i <= 3; i++) comb.Block(0.05, 0.3, 0.04, Gold, i * 0.1, round: 0);
    }), y: 1.6, z: -2.5);

    /// <summary>
    /// Returns nothing, so it can only end a chain. Its creepers hang at Colonnade's x of ±2.05 and
    /// need those columns in the same recipe.
    /// </summary>
    private static void Garland(this MeshBuilder m)
    {
        m.Overgrowth(0, 3.1, -2.8, 4.8, 0.6, Pink);
        for (var i = -1; i <= 1; i++) m.Put(Parts.Star, i * 1.1, 3.65 - i * i * 0.2, -2.6, pitch: -25, scale: 0.95 - i * i * 0.35);
        foreach (var x in (double[])[-2.05, 2.05]) m.Creeper(x, 1.4, -2.35, 0.5, 2.4, Pink);
    }
}
