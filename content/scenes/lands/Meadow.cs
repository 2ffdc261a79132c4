/*
 * Sows a jittered grid of plants over the scene and a margin around it, and builds one mesh for
 * tufts and one for flowers. The constructor goes strip by strip: Sow decides from the land's wear
 * and from sine patterns what stands at a spot, and appends it to one of two lists, whose new
 * stretch is then sorted by x. One seeded random generator serves all the sowing, so an added or
 * dropped draw changes the plants that follow.
 */
using Content.Art;
using Content.Art.Shapes;

namespace Content.Scenes;

/// <summary>Tufts and flowers in their thousands. They lie in strips from left to right, so that only the strips in view are drawn.</summary>
public sealed class Meadow
{
    private const float Strip = 4; // metres from one strip to the next
    private const float Margin = 16, Step = 0.36f;
    private const float Bare = 0.12f; // metres beside a path in which nothing grows
    private const float BedEdge = 0.3f;

    public readonly Growth Tufts, Flowers;

    private static readonly IComparer<Vector4> FromLeft = Comparer<Vector4>.Create(static (a, b) => a.X.CompareTo(b.X));

    private readonly Land _land;
    private readonly Predicate<Vector2> _isCovered;
    private readonly Random _random = new(5);
    private readonly List<Vector4> _tufts = [], _flowers = [];

    /// <param name="isCovered">Whether something lies there.</param>
    public Meadow(Scenery scene, Land land, Predicate<Vector2> isCovered)
    {
        _land = land;
        _isCovered = isCovered;
        for (var strip = scene.Low.Y - Margin; strip < scene.High.Y + Margin; strip += Strip)
        {
            // Where this strip begins in each list, so that the sorting below leaves earlier
            // strips alone.
            var (tufts, flowers) = (_tufts.Count, _flowers.Count);
            // Twelve rows fit, the last at 3.96; with its jitter a plant may stand up to 0.32
            // metres beyond its strip.
            for (var z = strip; z < strip + Strip; z += Step)
                for (var x = scene.Low.X - Margin; x < scene.High.X + Margin; x += Step)
                    Sow(new(x + _random.NextSingle() * Step, z + _random.NextSingle() * Step), scene.Sleeps);
            _tufts.Sort(tufts, _tufts.Count - tufts, FromLeft);
            _flowers.Sort(flowers, _flowers.Count - flowers, FromLeft);
        }
        Tufts = new(Tuft(), [.. _tufts]);
        Flowers = new(Flower(), [.. _flowers]);
    }

    private void Sow(Vector2 p, bool hasWeeds)
    {
        // Needs worn ground, while Grows needs at least 0.12 metres of distance from it, so one
        // spot gets no more than one plant.
        if (hasWeeds && IsWeedOnPath(p)) _tufts.Add(PlantAt(p));
        if (!Grows(p)) return;
        var plant = PlantAt(p);
        var blooms = Blooms(p);
        // Replaces the random fourth number of the plant by its kind, from 0.02 to 1, with a
        // little scatter.
        if (blooms) plant.W = KindOfFlower(p) + _random.NextSingle() * 0.02f;
        // Asked after all draws, so a thing that covers a spot doesn't shift the plants sown after
        // it.
        if (!_isCovered(p)) (blooms ? _flowers : _tufts).Add(plant);
    }

    /// <summary>
    /// Position in the first three numbers, height in the middle; the fourth is random from 0 to 1.
    /// </summary>
    private Vector4 PlantAt(Vector2 p) => new(p.X, _land.Height(p), p.Y, _random.NextSingle());

    /// <summary>Thickest in lush patches, and along the edges of paths.</summary>
    private bool Grows(Vector2 p)
    {
        var worn = _land.Worn(p);
        var atEdge = Math.Clamp(1.3f - worn, 0, 1);
        // At 0.3 metres from a path the chance is 0.37 even where nothing is lush; from 1.3 metres
        // on it falls to 0.12 there. Too near a path, no number is drawn.
        return worn >= Bare && _random.NextSingle() <= 0.12f + 0.6f * Lush(p) + 0.25f * atEdge;
    }

    /// <summary>Flowers gather in beds, most of them in the middle.</summary>
    private bool Blooms(Vector2 p)
    {
        var bed = MathF.Sin(p.X * 0.31f + 3 * MathF.Sin(p.Y * 0.23f)) * MathF.Sin(p.Y * 0.37f + 1);
        // The chance starts from nothing at the bed's edge: 0.1 where bed is 0.5, and 0.35 at its
        // peak of 1.
        return bed >= BedEdge && _random.NextSingle() <= 0.5f * (bed - BedEdge);
    }

    /// <summary>Neighbours look alike.</summary>
    private static float KindOfFlower(Vector2 p) => 0.5f + 0.48f * MathF.Sin(p.X * 0.2f + p.Y * 0.15f);

    /// <summary>Such weeds are seen only while the land sleeps.</summary>
    private bool IsWeedOnPath(Vector2 p) =>
        _land.Worn(p) < -0.15f && _land.Dry(p) && _land.Beyond(p) < 0 && _random.NextSingle() < 0.01f + 0.14f * Lush(p);

    private static float Lush(Vector2 p)
    {
        var patch = 0.5f + 0.5f * MathF.Sin(p.X * 0.9f + 2 * MathF.Sin(p.Y * 0.7f)) * MathF.Sin(p.Y * 0.8f + 2 * MathF.Sin(p.X * 0.5f));
        // Squaring keeps the thick patches small: a middling 0.5 counts as 0.25.
        return patch * patch;
    }

    private static Mesh Tuft()
    {
        var builder = new MeshBuilder();
        // A generator of its own, so that the shape stays the same and the sowing is not
        // disturbed.
        var random = new Random(2);
        for (var i = 0; i < 8; i++) Blade(builder, random, 0.07f + 0.06f * random.NextSingle(), 0.2f + 0.18f * random.NextSingle());
        return builder.Build("tuft");
    }

    private static Mesh Flower()
    {
        var builder = new MeshBuilder();
        var random = new Random(8);
        for (var i = 0; i < 4; i++) Blade(builder, random, 0.08f, 0.2f);
        builder.Around(3, 0.12, flower => flower
            .Turn(Palette.Fixed(0xFFFFFF), 5, 0, (0.075, 0.24), (0, 0.25)).Turn(Palette.Gold, 4, 0, (0.026, 0.24), (0, 0.27)));
        return builder.Build("flower");
    }

    private static void Blade(MeshBuilder builder, Random random, float width, float height)
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * 6.3f);
        // Slightly below the ground, so that the foot doesn't float; the tip leans outward the
        // same way, and the blade's width lies across it.
        var foot = new Vector3(sin * 0.06f, -0.02f, cos * 0.06f);
        var tip = foot + new Vector3(sin * 0.13f, height, cos * 0.13f);
        var side = new Vector3(cos, 0, -sin) * width / 2;
        builder.Triangle(foot - side, foot + side, tip, Palette.Rgb(0x80A040));
    }
}
