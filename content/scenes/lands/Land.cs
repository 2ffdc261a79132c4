using Content.Art.Shapes;

namespace Content.Scenes;

/// <summary>The ground of a scene: how high it is, and where it is worn to earth, sand or water.</summary>
public sealed class Land
{
    public const int MapSize = 512;
    public const float Hills = 60; // metres of hills around the flat part
    private const int Cells = 120;
    private const float Blend = 1.2f; // metres over which two paths run into one another
    private const float Margin = 15, Shore = 0.2f; // metres: that the map reaches beyond the flat part, and from water to dry feet
    private const float Knee = 0.3f, Paddling = 0.4f; // metres: how deep one stands in a ford, and that far from its edge, as one gets into any water
    private const float Verge = 0.25f; // metres that the grass takes back on each side of a path

    public readonly Vector2 Corner;
    public readonly float Span;
    public readonly Vector4[] Map = new Vector4[MapSize * MapSize]; // metres to earth, sand and water (negative inside), and the meadow's tone

    /// <summary>See <see cref="GroundPlan.Paving"/>.</summary>
    public readonly Vector4[] Paving;

    /// <summary>Whether one can wade anywhere.</summary>
    public readonly bool HasFords;

    private readonly Scenery _scene;

    public Land(Scenery scene)
    {
        _scene = scene;
        Span = MathF.Max(scene.High.X - scene.Low.X, scene.High.Y - scene.Low.Y) + 2 * Margin;
        Corner = (scene.Low + scene.High) / 2 - new Vector2(Span / 2);
        var earth = scene.StrokesOf("earth");
        var sand = scene.StrokesOf("sand");
        var water = scene.StrokesOf("water");
        var paving = new Paving(scene);
        var isPaved = !paving.IsNowhere;
        Paving = isPaved ? new Vector4[Map.Length] : [new(Brushwork.Far)];
        Parallel.For(0, Map.Length / MapSize, row =>
        {
            var z = Corner.Y + (row + 0.5f) * Span / MapSize;
            for (var column = 0; column < MapSize; column += Vector<float>.Count)
            {
                var x = new Vector<float>(Corner.X) + Vector.CreateSequence(column + 0.5f, 1) * Span / MapSize;
                var toEarth = Distance(earth);
                var toSand = Distance(sand);
                var toWater = Distance(water);
                var first = row * MapSize + column;
                for (var i = 0; i < Vector<float>.Count; i++) Map[first + i] = new(toEarth[i] + Verge, toSand[i], toWater[i], scene.Tone + Tone(new(x[i], z)));
                if (isPaved) paving.Lay(x, z, Paving.AsSpan(first, Vector<float>.Count));

                Vector<float> Distance(Stroke[] strokes) => Brushwork.Distance(strokes, Blend, x, z);
            }
        });
        HasFords = Array.Exists(Map, IsFord);
    }

    /// <summary>Metres to the nearest spot that is not meadow; negative on it.</summary>
    public float Worn(Vector2 p)
    {
        var map = At(p);
        return MathF.Min(MathF.Min(map.X, map.Y), MathF.Min(map.Z, ToPaving(p)));
    }

    private float ToPaving(Vector2 p) => Paving[Paving.Length == 1 ? 0 : CellAt(p)].X;

    /// <summary>What one walks on there, for footsteps.</summary>
    public string Surface(Vector2 p)
    {
        var map = At(p);
        return map.Z < 0 ? "Water" : ToPaving(p) < 0 ? "Stone" : map.Y < 0 ? "Sand" : map.X < 0 ? "Earth" : "Grass";
    }

    public bool Dry(Vector2 p) => At(p).Z > Shore;

    /// <summary>On dry land and a step into any water.</summary>
    public bool Bears(Vector2 p) => At(p).Z > -Paddling;

    /// <summary>Sand bears, be it under water.</summary>
    public bool IsFord(Vector2 p) => IsFord(At(p));

    /// <summary>Metres that one stands below the surface.</summary>
    public float Depth(Vector2 p) => Knee * Smooth.Step(0, Paddling, -At(p).Z);

    private static bool IsFord(Vector4 map) => map.Z <= Shore && map.Y < 0;

    private Vector4 At(Vector2 p) => Map[CellAt(p)];

    private int CellAt(Vector2 p)
    {
        var cell = Vector2.Clamp((p - Corner) * MapSize / Span, Vector2.Zero, new(MapSize - 1));
        return (int)cell.Y * MapSize + (int)cell.X;
    }

    /// <summary>Metres beyond the flat part; negative inside.</summary>
    public float Beyond(Vector2 p) => Brushwork.ToBox(_scene.Low, _scene.High, round: 8, p);

    public float Height(Vector2 p) => _scene.Relief.Height(p) + Hill(p);

    /// <summary>None where the game is played, only around it. Toward the camera they stay low, so that they hide nothing.</summary>
    private float Hill(Vector2 p)
    {
        var rise = Math.Clamp((Beyond(p) - _scene.Plain) / 34, 0, 1);
        var south = Math.Clamp((_scene.Low.Y + 6 - p.Y) / 14, 0, 1);
        var hills = 7 + 2.5f * MathF.Sin(p.X * 0.09f + 1) + 2.5f * MathF.Cos(p.Y * 0.08f + p.X * 0.03f);
        return Smooth.Step(rise) * hills * (1 - 0.75f * south);
    }

    public Mesh Shape()
    {
        var builder = new MeshBuilder();
        var columns = Lines(_scene.Low.X, _scene.High.X, _scene.Relief.Corners.Select(static corner => corner.X));
        var rows = Lines(_scene.Low.Y, _scene.High.Y, _scene.Relief.Corners.Select(static corner => corner.Y));
        for (var j = 0; j < rows.Length; j++)
            for (var i = 0; i < columns.Length; i++)
            {
                var p = new Vector2(columns[i], rows[j]);
                builder.Corner(new(p.X, Height(p), p.Y), Upward(p), 0, 0);
                var (here, above) = (j * columns.Length + i, (j + 1) * columns.Length + i);
                if (i + 1 < columns.Length && j + 1 < rows.Length && !IsBank(i, j)) builder.Indices(here, above, here + 1, here + 1, above, above + 1);
            }
        var next = rows.Length * columns.Length;
        for (var j = 0; j + 1 < rows.Length; j++)
            for (var i = 0; i + 1 < columns.Length; i++)
            {
                if (!IsBank(i, j)) continue;
                var outward = Outward(At(i, j), At(i + 1, j + 1));
                foreach (var p in (Vector2[])[At(i, j), At(i, j + 1), At(i + 1, j), At(i + 1, j + 1)]) builder.Corner(new(p.X, Height(p), p.Y), outward, 0, 0);
                builder.Indices(next, next + 1, next + 2, next + 2, next + 1, next + 3);
                next += 4;
            }
        return builder.Build("land");

        Vector2 At(int i, int j) => new(columns[i], rows[j]);

        bool IsBank(int i, int j) => Outward(At(i, j), At(i + 1, j + 1)) != default;
    }

    /// <summary>The way that a bank between two levels looks; none where the ground is even.</summary>
    private Vector3 Outward(Vector2 low, Vector2 high)
    {
        var relief = _scene.Relief;
        float a = relief.Height(low), b = relief.Height(new(high.X, low.Y)), c = relief.Height(new(low.X, high.Y)), d = relief.Height(high);
        var way = new Vector3(a + c - b - d, 0, a + b - c - d);
        return way == default ? default : Vector3.Normalize(way);
    }

    private Vector3 Upward(Vector2 p) =>
        Vector3.Normalize(new(Hill(p - Vector2.UnitX) - Hill(p + Vector2.UnitX), 2, Hill(p - Vector2.UnitY) - Hill(p + Vector2.UnitY)));

    /// <summary>Of the mesh, in one direction: evenly spread, and one on each side of a terrace's edge, which stays sharp that way.</summary>
    private static float[] Lines(float low, float high, IEnumerable<float> edges)
    {
        const float Sharp = 0.02f;
        var even = Enumerable.Range(0, Cells + 1).Select(i => float.Lerp(low - Hills, high + Hills, (float)i / Cells));
        return [.. even.Concat(edges.SelectMany(static edge => new[] { edge - Sharp, edge + Sharp })).Distinct().Order()];
    }

    /// <summary>Two crooked waves that cross, so that no pattern shows.</summary>
    private static float Tone(Vector2 p)
    {
        var across = MathF.Sin(p.X * 0.21f + 1.7f * MathF.Sin(p.Y * 0.13f));
        var along = MathF.Sin(p.Y * 0.33f + 1.3f * MathF.Sin(p.X * 0.17f + 2));
        return 0.5f + 0.28f * across + 0.22f * along;
    }
}
