using Content.Art;
using Content.Art.Shapes;

namespace Content.Scenes;

/// <summary>Tufts and flowers in their thousands. They lie in strips from left to right, so that only the strips in view are drawn.</summary>
public sealed class Meadow
{
    private const float Strip = 4; // metres from one strip to the next
    private const float Margin = 16, Step = 0.36f;

    public readonly Growth Tufts, Flowers;

    public Meadow(Scenery scene, Land land)
    {
        var random = new Random(5);
        List<Vector4> tufts = [], flowers = [];
        List<int> tuftStrips = [], flowerStrips = [];
        var start = scene.Low.Y - Margin;
        for (var strip = start; strip < scene.High.Y + Margin; strip += Strip)
        {
            tuftStrips.Add(tufts.Count);
            flowerStrips.Add(flowers.Count);
            for (var z = strip; z < strip + Strip; z += Step)
                for (var x = scene.Low.X - Margin; x < scene.High.X + Margin; x += Step)
                {
                    var p = new Vector2(x + random.NextSingle() * Step, z + random.NextSingle() * Step);
                    var worn = land.Worn(p);
                    if (scene.Sleeps && IsWeedOnPath(land, p, random)) tufts.Add(new(p.X, land.Height(p), p.Y, random.NextSingle()));
                    if (worn < 0.12f || random.NextSingle() > 0.12f + 0.6f * Lush(p) + 0.25f * Math.Clamp(1.3f - worn, 0, 1)) continue;
                    var bed = MathF.Sin(p.X * 0.31f + 3 * MathF.Sin(p.Y * 0.23f)) * MathF.Sin(p.Y * 0.37f + 1); // where flowers gather
                    var tuft = new Vector4(p.X, land.Height(p), p.Y, random.NextSingle());
                    var kind = 0.5f + 0.48f * MathF.Sin(p.X * 0.2f + p.Y * 0.15f); // neighbours look alike
                    if (bed < 0.3f || random.NextSingle() > 0.5f * (bed - 0.3f)) tufts.Add(tuft);
                    else flowers.Add(tuft with { W = kind + random.NextSingle() * 0.02f });
                }
        }
        Tufts = new(Tuft(), [.. tufts], [.. tuftStrips, tufts.Count], start, Strip);
        Flowers = new(Flower(), [.. flowers], [.. flowerStrips, flowers.Count], start, Strip);
    }

    /// <summary>Such weeds are seen only while the land sleeps.</summary>
    private static bool IsWeedOnPath(Land land, Vector2 p, Random random) =>
        land.Worn(p) < -0.15f && land.Dry(p) && land.Beyond(p) < 0 && random.NextSingle() < 0.01f + 0.14f * Lush(p);

    private static float Lush(Vector2 p)
    {
        var patch = 0.5f + 0.5f * MathF.Sin(p.X * 0.9f + 2 * MathF.Sin(p.Y * 0.7f)) * MathF.Sin(p.Y * 0.8f + 2 * MathF.Sin(p.X * 0.5f));
        return patch * patch;
    }

    private static Mesh Tuft()
    {
        var (builder, random) = (new MeshBuilder(), new Random(2));
        for (var i = 0; i < 8; i++) Blade(builder, random, 0.07f + 0.06f * random.NextSingle(), 0.2f + 0.18f * random.NextSingle());
        return builder.Build("tuft");
    }

    private static Mesh Flower()
    {
        var (builder, random) = (new MeshBuilder(), new Random(8));
        for (var i = 0; i < 4; i++) Blade(builder, random, 0.08f, 0.2f);
        builder.Around(3, 0.12, flower => flower
            .Turn(Palette.Fixed(0xFFFFFF), 5, 0, (0, 0.22), (0.075, 0.24), (0, 0.25)).Turn(Palette.Gold, 4, 0, (0.026, 0.24), (0, 0.27)));
        return builder.Build("flower");
    }

    private static void Blade(MeshBuilder builder, Random random, float width, float height)
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * 6.3f);
        var foot = new Vector3(sin * 0.06f, -0.02f, cos * 0.06f);
        var tip = foot + new Vector3(sin * 0.13f, height, cos * 0.13f);
        var side = new Vector3(cos, 0, -sin) * width / 2;
        builder.Triangle(foot - side, foot + side, tip, Palette.Rgb(0x80A040));
    }
}
