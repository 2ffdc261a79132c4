using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What is put up for the party: paper lanterns, the feast, and what the band plays on.</summary>
internal static class Festivities
{
    private const double Pole = 3, TallPole = 4.7, Ring = 5.6; // heights, and how far the tall ones stand from the middle
    private const double Knot = 3.05; // where the strings of the tall ones meet, right over the statue's head, which nothing thicker may hide

    private static readonly uint[] Papers = [Fixed(0xFFD36B), Fixed(0xFF9A8A), Fixed(0xFFF0C2), Fixed(0xFFAE54), Fixed(0xF7A6D8)];

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["lantern_mast"] = m => m.Mast(0, 0, TallPole), // by itself, so that it can make room while its string stays
        ["lantern_spoke"] = m => m
            .Lanterns(new(0, (float)TallPole, (float)Ring), new(0, (float)Knot, 0), count: 6, without: 1).Bead(0, Knot, 0, 0.07, Gold),
        ["lantern_swag"] = m => m.Lanterns(new(0, (float)TallPole, -2.97f), new(0, (float)TallPole, 2.97f), count: 6),
        ["lantern_string"] = m => m.Mast(-3, 0).Mast(3, 0).Lanterns(new(-3, (float)Pole, 0), new(3, (float)Pole, 0), count: 7),
        ["sky_lantern"] = m => m.Shining(paper => paper
            .Turn(Papers[3], 8, 0.02, (0, 0), (0.1, 0.001), (0.16, 0.16)).Turn(Papers[0], 8, 0.05, (0.16, 0.16), (0.19, 0.36), (0, 0.44))),
        ["rocket_burst"] = m => m.Shining(Rays),
        ["feast"] = Feast,
        ["guitar"] = m => m.Put(Guitar, 0.03, -0.17, 0.22, roll: 62),
        ["drum"] = m => m.Turn(Crimson, 12, 0.02, (0.26, 0), (0.32, 0.3), (0.28, 0.55)).Turn(Cream, 12, 0.02, (0.3, 0.52), (0.3, 0.6), (0, 0.6))
            .Around(6, 0.31, cord => cord.Beam(0, 0.05, -0.03, 0.12, 0.52, 0, Gold, 0.025, round: 0)),
    };

    /// <summary>Its flowers lie round its foot: whoever dances behind a tall one would seem to be in them.</summary>
    private static MeshBuilder Mast(this MeshBuilder m, double x, double z, double height = Pole) => m.Put(mast => mast
        .Turn(Marble, 6, 0.02, (0.12, 0), (0.1, 0.2), (0.035, 0.26), (0.03, height)).Bead(0, height + 0.08, 0, 0.1, Gold)
        .Shrub(0, 0.1, 0, 0.17, Ivy).Bloom(0, 0.1, 0, 0.22, 9, 0.09, Pink, White), x, 0, z);

    /// <summary>A line that sags between two points, with lanterns on it; the last ones can be left out.</summary>
    private static MeshBuilder Lanterns(this MeshBuilder m, Vector3 from, Vector3 to, int count, int without = 0)
    {
        for (var i = 0; i <= count; i++)
        {
            var here = At(i);
            var next = At(i + 1);
            var paper = Papers[i % Papers.Length];
            m.Beam(here.X, here.Y, here.Z, next.X, next.Y, next.Z, Walnut, 0.02, round: 0);
            if (i < count - without) m.Put(lantern => lantern.PaperLantern(paper), next.X, next.Y, next.Z);
        }
        return m;

        Vector3 At(int i) => Vector3.Lerp(from, to, i / (count + 1f)) - Vector3.UnitY * 0.45f * MathF.Sin(MathF.PI * i / (count + 1));
    }

    public static MeshBuilder PaperLantern(this MeshBuilder m, uint paper) => m
        .Shining(ball => ball.Turn(paper, 8, 0.06, (0, -0.33), (0.14, -0.28), (0.14, -0.09), (0, -0.04)))
        .Turn(Rust, 6, 0, (0.05, -0.05), (0.05, -0.02), (0, -0.019));

    /// <summary>From the middle to a ball of one metre's radius, evenly spread, each with a spark at its tip.</summary>
    private static void Rays(MeshBuilder m)
    {
        const int Count = 64;
        for (var i = 0; i < Count; i++)
        {
            var reach = i % 3 == 0 ? 0.62 : 1;
            var pitch = double.RadiansToDegrees(Math.Acos(1 - 2 * (i + 0.5) / Count));
            m.Put(ray => ray.Turn(Dyed, 3, 0, (0, 0.45), (0.016, 0.95)).Turn(White, 4, 0, (0, 0.92), (0.028, 0.97), (0, 1.02)), yaw: i * 137.5, pitch: pitch, scale: reach);
        }
    }

    private static void Feast(MeshBuilder m)
    {
        m.Block(2.8, 0.5, 0.9, White, y: 0.3).Pair(1.1, leg => leg.Block(0.14, 0.32, 0.7, Walnut)).Block(2.84, 0.02, 0.36, Blush, y: 0.8, round: 0);
        m.Put(Keepsakes.Recipes["cake"], y: 0.81, scale: 1.25).Creeper(0, 0.58, 0.47, 2.9, 0.3, Pink);
        m.Put(bowl => bowl.Bowl(Verdigris, Lemon).Fruit(0, 0.4, 0, 0.26, 7, 0.14, Crimson), -0.95, 0.81, scale: 0.6);
        m.Put(plate => plate.Turn(Marble, 10, 0, (0.32, 0), (0, 0.02)).Around(6, 0.19, bun => bun.Bead(0, 0.07, 0, 0.085, Honey)), 0.95, 0.83);
        m.Pair(0.58, candle => candle.Lantern(0, 0.81, 0.22));
    }

    private static void Guitar(MeshBuilder m) => m
        .Put(body => body.Turn(Honey, 12, 0.02, (0, -0.04), (0.17, -0.04), (0.17, 0.04), (0, 0.04)), pitch: 90)
        .Put(body => body.Turn(Honey, 12, 0.02, (0, -0.04), (0.125, -0.04), (0.125, 0.041), (0, 0.041)).Turn(Dark, 8, 0, (0.05, 0.043), (0, 0.044)), y: 0.17, pitch: 90)
        .Block(0.055, 0.36, 0.04, Walnut, y: 0.26, z: 0.02, round: 0).Block(0.08, 0.1, 0.05, Oak, y: 0.6, z: 0.02, round: 0.01);
}
