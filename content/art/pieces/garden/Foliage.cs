using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;

namespace Content.Art.Pieces;

/// <summary>Leaves and blossoms, one by one: on walls, over crowns and on stalks.</summary>
internal static class Foliage
{
    private const uint Sway = 25;

    private static readonly float[] Lobes = [1.15f, 0.72f, 0.8f, 0.45f, 0.8f, 0.72f];
    private static readonly float[] Petals = [1, 1, 0.55f, 1, 1, 0.55f, 1, 1, 0.55f, 1, 1, 0.55f, 1, 1, 0.55f];

    /// <summary>A patch of ivy on a wall that looks along +z; it thins out toward its rim.</summary>
    public static MeshBuilder Creeper(this MeshBuilder m, double x, double y, double z, double width, double height, uint? blossoms = null)
    {
        var random = Chance(x, y, width);
        for (var i = 0; i < width * height * 46; i++)
        {
            var spot = new Vector3((float)(x + Bell(random) * width / 2), (float)(y + Bell(random) * height / 2), (float)z + 0.06f * random.NextSingle());
            var facing = new Vector3(Bell(random) * 0.5f, 0.55f, 1);
            if (blossoms is { } color && i % 5 == 0) m.Blossom(spot + new Vector3(0, 0.03f, 0.08f), facing, 0.11f, color);
            else m.Leaf(spot, facing, 0.16f, Mix(Ivy, YoungIvy, random.NextSingle()), random);
        }
        return m;
    }

    /// <summary>Ivy that lies on something.</summary>
    public static MeshBuilder Overgrowth(this MeshBuilder m, double x, double y, double z, double width, double depth, uint? blossoms = null)
    {
        var random = Chance(x, z, width);
        for (var i = 0; i < width * depth * 46; i++)
        {
            var spot = new Vector3((float)(x + Bell(random) * width / 2), (float)y + 0.08f * random.NextSingle(), (float)(z + Bell(random) * depth / 2));
            var facing = new Vector3(Bell(random) * 0.5f, 1, Bell(random) * 0.5f);
            if (blossoms is { } color && i % 4 == 0) m.Blossom(spot + new Vector3(0, 0.09f, 0), facing, 0.11f, color);
            else m.Leaf(spot, facing, 0.16f, Mix(Ivy, YoungIvy, random.NextSingle()), random);
        }
        return m;
    }

    /// <summary>Blossoms all over the upper part of a ball.</summary>
    public static MeshBuilder Bloom(this MeshBuilder m, double x, double y, double z, double radius, int count, double size, uint one, uint other)
    {
        var random = Chance(x, y, z);
        var middle = new Vector3((float)x, (float)y, (float)z);
        for (var i = 0; i < count; i++)
        {
            var outward = OnDome(i, count, random);
            m.Blossom(middle + outward * (float)radius, outward + Vector3.UnitY * 0.5f, (float)size * (1 + 0.25f * Bell(random)), i % 3 == 0 ? other : one);
        }
        return m;
    }

    /// <summary>Fruit in the same way.</summary>
    public static MeshBuilder Fruit(this MeshBuilder m, double x, double y, double z, double radius, int count, double size, uint color)
    {
        var random = Chance(x, y, z);
        for (var i = 0; i < count; i++)
        {
            var spot = OnDome(i, count, random) * (float)radius;
            m.Bead(x + spot.X, y + spot.Y, z + spot.Z, size, color);
        }
        return m;
    }

    /// <summary>A round shrub with its leaves.</summary>
    public static MeshBuilder Shrub(this MeshBuilder m, double x, double y, double z, double radius, uint color) =>
        m.Ball(x, y, z, radius, color, 20).Fluff(radius * 0.55, 0.05, (int)(14 + 70 * radius * radius), 0.16 + radius * 0.2, 0.14 + radius * 0.14);

    /// <summary>A cluster that hangs down, lighter toward its tip.</summary>
    public static MeshBuilder Tassel(this MeshBuilder m, double x, double y, double z, double length, uint color) => m.Put(cluster => cluster
        .Turn(color, 5, 0.04, (0.05, -length * 0.55), (0.13, -length * 0.2), (0, 0))
        .Turn(Mix(color, White, 0.4f), 5, 0.03, (0, -length), (0.09, -length * 0.55), (0, -length * 0.4)), x, y, z, yaw: x * 200);

    /// <summary>A plant of many stalks; each bears what <paramref name="head"/> makes of its tip and its number.</summary>
    public static MeshBuilder Stalks(this MeshBuilder m, int count, double radius, double height, Action<Vector3, int> head)
    {
        var random = Chance(count, radius, height);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(sin, 0, cos) * (float)radius * MathF.Sqrt((i + 0.5f) / count);
            var tip = foot * 1.25f + Vector3.UnitY * (float)height * (1.1f - 0.35f * i / count + 0.15f * Bell(random));
            m.Blade(foot, tip, 0.035f, Ivy).Leaf(foot + new Vector3(0, 0.12f, 0), new(sin * 0.6f, 1, cos * 0.6f), 0.19f, i % 2 == 0 ? Ivy : Lawn, random);
            head(tip, i);
        }
        return m;
    }

    /// <summary>A long, pointed leaf that is seen from all sides.</summary>
    public static MeshBuilder Blade(this MeshBuilder m, Vector3 foot, Vector3 tip, float width, uint color)
    {
        var first = m.VertexCount;
        for (var side = 0; side < 3; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / 3);
            m.Corner(foot + new Vector3(sin, 0, cos) * width, Vector3.Normalize(new(sin, 1.2f, cos)), Shade(color, 0.85), 0);
            m.Indices(first + side, first + (side + 1) % 3, first + 3);
        }
        m.Corner(tip, Vector3.UnitY, Shade(color, 1.15), Sway);
        return m;
    }

    /// <summary>Five round petals about a darker heart.</summary>
    public static MeshBuilder Blossom(this MeshBuilder m, Vector3 at, Vector3 facing, float radius, uint color) =>
        m.Fan(at, facing, at.X * 40, Mix(color, Honey, 0.6f), color, radius, Petals);

    private static MeshBuilder Leaf(this MeshBuilder m, Vector3 at, Vector3 facing, float radius, uint color, Random random) =>
        m.Fan(at, facing, random.NextSingle() * MathF.Tau, Shade(color, 0.88), color, radius * (1 + 0.2f * Bell(random)), Lobes);

    /// <summary>A flat shape whose rim lies at these shares of its radius, all around.</summary>
    private static MeshBuilder Fan(this MeshBuilder m, Vector3 at, Vector3 facing, float turn, uint heart, uint rim, float radius, ReadOnlySpan<float> reaches)
    {
        var normal = Vector3.Normalize(facing);
        var across = Vector3.Normalize(Vector3.Cross(normal, new(0.31f, 0.02f, -0.95f)));
        var along = Vector3.Cross(normal, across);
        var first = m.VertexCount;
        m.Corner(at, normal, heart, Sway);
        for (var i = 0; i < reaches.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(turn + MathF.Tau * i / reaches.Length);
            m.Corner(at + (across * cos + along * sin) * radius * reaches[i], normal, rim, Sway);
            m.Indices(first, first + 1 + i, first + 1 + (i + 1) % reaches.Length);
        }
        return m;
    }

    /// <summary>Spread like the seeds of a sunflower, from the top to a little below the middle.</summary>
    private static Vector3 OnDome(int i, int count, Random random)
    {
        var height = 1 - 1.25f * (i + 0.5f) / count;
        var (sin, cos) = MathF.SinCos(i * 2.4f + Bell(random) * 0.5f);
        var reach = MathF.Sqrt(1 - height * height);
        return new(sin * reach, height, cos * reach);
    }

    /// <summary>From -1 to 1, mostly near the middle.</summary>
    private static float Bell(Random random) => random.NextSingle() + random.NextSingle() - 1;

    /// <summary>Falls the same way for the same part, and another for its neighbour.</summary>
    public static Random Chance(double a, double b, double c) => new((int)(a * 731 + b * 197 + c * 57) & 0xFFFF);
}
