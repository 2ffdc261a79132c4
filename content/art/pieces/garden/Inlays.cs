/*
 * Draws flat pictures for paving and water: Recipes maps a name to a delegate that fills a
 * MeshBuilder. The pieces are stacks of Disc, Ray and Lobe shapes, each given a layer number that
 * Layer turns into a height, so the higher number covers the lower. Compass and Rosette start from
 * Medallion and build upward; Koi and Fallen use Lobe alone.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What lies flat: pictures of coloured stone in the paving, and what drifts on the water or swims just below it.</summary>
internal static class Inlays
{
    /// <summary>
    /// Layers in use run from 1 to 6, that is from 0.004 to 0.024 high. Shapes that overlap need
    /// different layers, or their surfaces would coincide and flicker.
    /// </summary>
    private const double Layer = 0.004; // all of them stay below the marks on the ground

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["inlay_rose"] = m => m.Rosette(Mix(Lilac, Vein, 0.7f), Mix(Blush, Limestone, 0.4f), Mix(Pink, Limestone, 0.5f)),
        ["inlay_lotus"] = m => m.Rosette(Mix(Turquoise, Vein, 0.3f), Foam, Lagoon),
        ["inlay_sun"] = m => m.Compass(Mix(Terracotta, Sand, 0.3f), Cream, Amber, 12),
        ["inlay_compass"] = m => m.Compass(Mix(Verdigris, OldStone, 0.4f), Limestone, Mix(Terracotta, Sand, 0.2f), 8),
        ["inlay_wheel"] = m => m.Compass(Mix(Rust, OldStone, 0.5f), Mix(Basalt, OldStone, 0.55f), Limestone, 6),
        ["koi"] = m => m.Put(fish => fish.Koi(Ember, White)).Put(fish => fish.Koi(White, Crimson), 0.7, 0, -0.85, yaw: -50, scale: 0.8),
        ["fallen_petals"] = m => m.Fallen(Blush, White),
        ["fallen_leaves"] = m => m.Fallen(Ember, Rust),
    };

    /// <summary>A star of two-faced rays on a round ground, 3 m across.</summary>
    public static MeshBuilder Compass(this MeshBuilder m, uint rim, uint ground, uint star, int rays)
    {
        m.Medallion(rim, ground);
        // The small rays are turned by half a step, 15 degrees for 12 rays, to show between the
        // large ones. Large rays narrow as their number grows: a width of 0.125 for 12, 0.25 for
        // 6.
        m.Around(rays, 0, ray => ray.Ray(0.95, 0.13, rim, 3), 180.0 / rays).Around(rays, 0, ray => ray.Ray(1.25, 1.5 / rays, star, 4));
        return m.Disc(0.3, rim, 5).Disc(0.22, ground, 6);
    }

    /// <summary>
    /// Eight leaves stand 45 degrees apart, so 22.5 puts leaves and inner petals in the gaps
    /// between the outer petals.
    /// </summary>
    private static void Rosette(this MeshBuilder m, uint rim, uint outer, uint inner) => m
        .Medallion(rim, Shade(Marble, 0.92)).Around(8, 0, leaf => leaf.Lobe(0.6, 1.28, 0.16, Mix(Verdigris, Vein, 0.45f), 3), 22.5)
        .Around(8, 0, petal => petal.Lobe(0.1, 1.2, 0.27, outer, 4)).Around(8, 0, petal => petal.Lobe(0, 0.75, 0.16, inner, 5), 22.5).Disc(0.2, Amber, 6);

    /// <summary>
    /// The studs sit at 1.435, midway between the two radii. They can share layer 2 with the ground
    /// because they do not touch it.
    /// </summary>
    private static MeshBuilder Medallion(this MeshBuilder m, uint rim, uint ground) => m
        .Disc(1.55, rim, 1).Disc(1.32, ground, 2).Around(24, 1.435, stud => stud.Disc(0.05, ground, 2));

    /// <summary>
    /// The middle rises by only 0.0001, far less than a layer, so a disc never pokes through the
    /// one above.
    /// </summary>
    private static MeshBuilder Disc(this MeshBuilder m, double radius, uint color, int layer) =>
        m.Turn(color, radius > 1 ? 36 : 10, 0, (radius, layer * Layer), (0, layer * Layer + 0.0001));

    private static void Ray(this MeshBuilder m, double length, double width, uint color, int layer)
    {
        var y = (float)(layer * Layer);
        Vector3 middle = new(0, y, 0), tip = new(0, y, (float)length), side = new((float)width, 0, (float)length * 0.35f);
        m.Triangle(middle, tip, middle + side, color);
        // The mirrored half lists its corners in the opposite order, so that both halves face up;
        // the darker shade makes the ray look folded.
        m.Triangle(middle, middle + side with { X = -side.X }, tip, Shade(color, 0.86));
    }

    /// <summary>Pointed at both ends, along z.</summary>
    private static MeshBuilder Lobe(this MeshBuilder m, double from, double to, double width, uint color, int layer)
    {
        const int Steps = 6;
        for (var i = 0; i < Steps; i++)
        {
            // At either end the two rims meet in a point, so one triangle of that step would have
            // no area. The two conditions skip it, which leaves ten triangles in all.
            if (i + 1 < Steps) m.Triangle(Rim(i, -1), Rim(i + 1, -1), Rim(i + 1, 1), color);
            if (i > 0) m.Triangle(Rim(i, -1), Rim(i + 1, 1), Rim(i, 1), color);
        }
        return m;

        // The sine is 0 at both ends and 1 at step 3, so width is half the greatest breadth.
        Vector3 Rim(double step, int side) =>
            new((float)(side * width * Math.Sin(Math.PI * step / Steps)), (float)(layer * Layer), (float)double.Lerp(from, to, step / Steps));
    }

    /// <summary>Its colours have some of the water in them.</summary>
    private static void Koi(this MeshBuilder m, uint body, uint spots)
    {
        var fins = Mix(body, Brook, 0.6f);
        foreach (var side in (int[])[-1, 1])
            m.Put(fin => fin.Lobe(0, 0.3, 0.06, fins, 1), z: -0.3, yaw: 170 + side * 22).Put(fin => fin.Lobe(0, 0.24, 0.05, fins, 1), z: 0.16, yaw: side * 115);
        // The body lies on layer 2, over the fins on 1 and under the spots on 3, and takes less of
        // the water's colour than the fins do.
        m.Lobe(-0.36, 0.36, 0.115, Mix(body, Brook, 0.15f), 2).Lobe(0.1, 0.3, 0.065, spots, 3).Lobe(-0.16, 0.03, 0.06, spots, 3);
    }

    private static void Fallen(this MeshBuilder m, uint one, uint other)
    {
        // The seed comes from the first colour, so each colouring has its own scatter that repeats
        // at every build. The remainder keeps the number small enough for the cast to int in
        // Chance.
        var random = Foliage.Chance(one % 97, 1, 2);
        for (var i = 0; i < 36; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var reach = 0.2 + 1.7 * random.NextDouble();
            var color = i % 3 == 0 ? other : one;
            // Four layers by turns keep most overlapping leaves apart in height, and 0.7 squeezes
            // the scatter into an oval. Each leaf draws its distance first and its yaw second;
            // another draw in between would rearrange the rest.
            m.Put(leaf => leaf.Lobe(0, 0.17, 0.05, color, 1 + i % 4), sin * reach, 0, cos * reach * 0.7, yaw: random.Next(360));
        }
    }
}
