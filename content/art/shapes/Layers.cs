using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Content.Art.Shapes;

/// <summary>Finds what lies closely upon another surface, like the band around a cup or the flowers on a bush: it must not sink in.</summary>
internal sealed class Layers
{
    private const float Thickest = 0.05f; // metres
    private const float Beside = -0.1f, Alike = 0.6f; // shares of a triangle outside it; the cosine between two surfaces
    private const int OtherPaint = 40; // of 255: what is painted alike may sink in, nobody sees it

    private readonly Vector3[] _corners; // three for each triangle
    private readonly uint?[] _colors; // of each triangle
    private readonly Vector3[] _facing;
    private readonly Island[] _islands;

    /// <param name="corners">Three for each triangle.</param>
    /// <param name="colors">None for what a picture paints: everything else looks unlike it.</param>
    /// <param name="islands">For each triangle, which of them hang together.</param>
    public Layers(Vector3[] corners, uint?[] colors, int[] islands)
    {
        (_corners, _colors) = (corners, colors);
        _facing = new Vector3[colors.Length];
        var known = new Dictionary<int, Island>();
        for (var t = 0; t < colors.Length; t++)
        {
            var (a, b, c) = (corners[3 * t], corners[3 * t + 1], corners[3 * t + 2]);
            _facing[t] = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            ref var island = ref CollectionsMarshal.GetValueRefOrAddDefault(known, islands[t], out _);
            island ??= new(islands[t]);
            island.Triangles.Add(t);
            island.Low = Vector3.Min(island.Low, Vector3.Min(a, Vector3.Min(b, c)) - new Vector3(Thickest));
            island.High = Vector3.Max(island.High, Vector3.Max(a, Vector3.Max(b, c)) + new Vector3(Thickest));
        }
        _islands = [.. known.Values];
    }

    /// <summary>How far above another surface the triangle lies, or infinity.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // it runs once, at the first start, over all things
    public float GapUnder(int triangle, int own)
    {
        var middle = (_corners[3 * triangle] + _corners[3 * triangle + 1] + _corners[3 * triangle + 2]) / 3;
        var least = float.PositiveInfinity;
        foreach (var island in _islands)
        {
            if (island.Number == own || Vector3.Clamp(middle, island.Low, island.High) != middle) continue;
            foreach (var other in island.Triangles)
            {
                var gap = Vector3.Dot(middle - _corners[3 * other], _facing[other]);
                if (gap is > 0 and < Thickest && gap < least && IsUpon(triangle, other, middle)) least = gap;
            }
        }
        return least;
    }

    private bool IsUpon(int triangle, int other, Vector3 middle) =>
        Vector3.Dot(_facing[triangle], _facing[other]) > Alike && Differ(_colors[triangle], _colors[other]) && IsOver(other, middle);

    private bool IsOver(int triangle, Vector3 point)
    {
        var (a, b, c) = (_corners[3 * triangle], _corners[3 * triangle + 1], _corners[3 * triangle + 2]);
        var whole = Vector3.Cross(b - a, c - a);
        var size = whole.LengthSquared();
        var ofC = Vector3.Dot(Vector3.Cross(b - a, point - a), whole) / size;
        var ofB = Vector3.Dot(Vector3.Cross(point - a, c - a), whole) / size;
        return ofB > Beside && ofC > Beside && 1 - ofB - ofC > Beside;
    }

    private static bool Differ(uint? one, uint? other)
    {
        if (one is not { } a || other is not { } b) return true;
        for (var part = 0; part < 24; part += 8)
            if (Math.Abs((byte)(a >> part) - (byte)(b >> part)) > OtherPaint) return true;
        return false;
    }

    private sealed class Island(int number)
    {
        public readonly int Number = number;
        public readonly List<int> Triangles = [];
        public Vector3 Low = new(float.MaxValue), High = new(float.MinValue);
    }
}
