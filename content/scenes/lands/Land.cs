using System.Runtime.CompilerServices;
using Content.Art.Shapes;

namespace Content.Scenes;

/// <summary>The ground of a scene: how high it is, and where it is worn to earth, sand or water.</summary>
public sealed class Land
{
    public const int MapSize = 512;
    public const float Hills = 60; // metres of hills around the flat part
    private const int Cells = 120;
    private const float Far = 20, YardCorner = 0.8f;
    private const float Verge = 0.25f; // metres that the grass takes back on each side of a path

    public readonly Vector2 Corner;
    public readonly float Span;
    public readonly Vector4[] Map = new Vector4[MapSize * MapSize]; // metres to earth, sand and water (negative inside), and the meadow's tone

    /// <summary>Metres to each kind of paving; a single cell where there is none at all.</summary>
    public readonly Vector4[] Paving;

    private readonly Scenery _scene;

    public Land(Scenery scene)
    {
        _scene = scene;
        Span = MathF.Max(scene.High.X - scene.Low.X, scene.High.Y - scene.Low.Y) + 30;
        Corner = (scene.Low + scene.High) / 2 - new Vector2(Span / 2);
        Stroke[] Of(string ground) => [.. scene.Strokes.Where(stroke => stroke.Ground == ground)];
        var (earth, sand, water) = (Of("earth"), Of("sand"), Of("water"));
        Stroke[][] pavings = [.. Stroke.Pavings.Select(Of)];
        var isPaved = pavings.Any(strokes => strokes.Length > 0);
        Paving = isPaved ? new Vector4[Map.Length] : [new(Far)];
        Parallel.For(0, Map.Length / MapSize, row =>
        {
            var z = Corner.Y + (row + 0.5f) * Span / MapSize;
            for (var column = 0; column < MapSize; column += Vector<float>.Count) // as many cells at once as the processor takes
            {
                var x = new Vector<float>(Corner.X) + Vector.CreateSequence(column + 0.5f, 1) * Span / MapSize;
                var (toEarth, toSand, toWater) = (Distance(earth, x, z), Distance(sand, x, z), Distance(water, x, z));
                var first = row * MapSize + column;
                for (var i = 0; i < Vector<float>.Count; i++) Map[first + i] = new(toEarth[i] + Verge, toSand[i], toWater[i], scene.Tone + Tone(new(x[i], z)));
                for (var kind = 0; isPaved && kind < pavings.Length; kind++)
                {
                    var toPaving = Distance(pavings[kind], x, z);
                    for (var i = 0; i < Vector<float>.Count; i++) Paving[first + i][kind] = toPaving[i];
                }
            }
        });
    }

    /// <summary>Metres to the nearest spot that is not meadow; negative on it.</summary>
    public float Worn(Vector2 p)
    {
        var map = At(p);
        return MathF.Min(MathF.Min(map.X, map.Y), MathF.Min(map.Z, ToPaving(p)));
    }

    private float ToPaving(Vector2 p)
    {
        var metres = Paving[Paving.Length == 1 ? 0 : CellAt(p)];
        return MathF.Min(MathF.Min(metres.X, metres.Y), MathF.Min(metres.Z, metres.W));
    }

    /// <summary>What one walks on there, for footsteps.</summary>
    public string Surface(Vector2 p)
    {
        var map = At(p);
        return map.Z < 0 ? "Water" : ToPaving(p) < 0 ? "Stone" : map.Y < 0 ? "Sand" : map.X < 0 ? "Earth" : "Grass";
    }

    public bool Dry(Vector2 p) => At(p).Z > 0.2f;

    private Vector4 At(Vector2 p) => Map[CellAt(p)];

    private int CellAt(Vector2 p)
    {
        var cell = Vector2.Clamp((p - Corner) * MapSize / Span, Vector2.Zero, new(MapSize - 1));
        return (int)cell.Y * MapSize + (int)cell.X;
    }

    /// <summary>Metres beyond the flat part; negative inside.</summary>
    public float Beyond(Vector2 p) => Outside(_scene.Low, _scene.High, round: 8, p);

    /// <summary>Metres to a box with round corners.</summary>
    private static float Outside(Vector2 low, Vector2 high, float round, Vector2 p)
    {
        var q = Vector2.Abs(p - (low + high) / 2) - Vector2.Abs(high - low) / 2 + new Vector2(round);
        return Vector2.Max(q, Vector2.Zero).Length() + MathF.Min(MathF.Max(q.X, q.Y), 0) - round;
    }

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
                var slope = new Vector2(Hill(p - Vector2.UnitX) - Hill(p + Vector2.UnitX), Hill(p - Vector2.UnitY) - Hill(p + Vector2.UnitY));
                builder.Corner(new(p.X, Height(p), p.Y), Vector3.Normalize(new(slope.X, 2, slope.Y)), 0, 0);
                var (here, above) = (j * columns.Length + i, (j + 1) * columns.Length + i);
                if (i + 1 < columns.Length && j + 1 < rows.Length) builder.Indices(here, above, here + 1, here + 1, above, above + 1);
            }
        return builder.Build("land");
    }

    /// <summary>Of the mesh, in one direction: evenly spread, and one on each side of a terrace's edge, which stays sharp that way.</summary>
    private static float[] Lines(float low, float high, IEnumerable<float> edges)
    {
        const float Sharp = 0.02f;
        var even = Enumerable.Range(0, Cells + 1).Select(i => float.Lerp(low - Hills, high + Hills, (float)i / Cells));
        return [.. even.Concat(edges.SelectMany(static edge => new[] { edge - Sharp, edge + Sharp })).Distinct().Order()];
    }

    private static float Tone(Vector2 p)
        => 0.5f + 0.28f * MathF.Sin(p.X * 0.21f + 1.7f * MathF.Sin(p.Y * 0.13f)) + 0.22f * MathF.Sin(p.Y * 0.33f + 1.3f * MathF.Sin(p.X * 0.17f + 2));

    /// <summary>Metres to the nearest stroke. Where two come close, they run into one another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // runs millions of times during the start, before the runtime finds time to improve it
    private static Vector<float> Distance(Stroke[] strokes, Vector<float> x, float z)
    {
        var nearest = new Vector<float>(Far);
        foreach (var stroke in strokes)
            for (var (i, points) = (0, stroke.Points); i < Math.Max(1, points.Length - 1); i++)
            {
                var (a, b) = (points[i], points[Math.Min(i + 1, points.Length - 1)]);
                var distance = stroke.IsYard ? ToYard(a, b, x, z) : ToLine(a, b, x, z) - new Vector<float>(stroke.Width / 2);
                var overlap = Vector.MaxNative(Vector<float>.Zero, new Vector<float>(1.2f) - Vector.Abs(nearest - distance));
                nearest = Vector.MinNative(nearest, distance) - overlap * overlap / 4.8f;
            }
        return nearest;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector<float> ToLine(Vector2 from, Vector2 to, Vector<float> x, float z)
    {
        var along = to - from;
        var ahead = (x - new Vector<float>(from.X)) * along.X + new Vector<float>((z - from.Y) * along.Y);
        var share = along == Vector2.Zero ? default : Vector.ClampNative(ahead / along.LengthSquared(), default, Vector<float>.One);
        var (wayX, wayZ) = (x - (new Vector<float>(from.X) + share * along.X), new Vector<float>(z) - (new Vector<float>(from.Y) + share * along.Y));
        return Vector.SquareRoot(wayX * wayX + wayZ * wayZ);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector<float> ToYard(Vector2 low, Vector2 high, Vector<float> x, float z)
    {
        Span<float> metres = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < metres.Length; i++) metres[i] = Outside(low, high, YardCorner, new(x[i], z));
        return new(metres);
    }
}
