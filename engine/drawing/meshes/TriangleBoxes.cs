using System.Numerics;

namespace Engine;

/// <summary>
/// A mesh's triangles by the boxes that they lie in, and these two by two in larger ones, so that a line of sight asks only the few that it
/// passes. Neighbours in the list of triangles are neighbours in the shape, or nearly, so they stay in its order.
/// </summary>
internal sealed class TriangleBoxes
{
    private const int InEach = 8; // triangles in a smallest box
    private const float Rim = 0.001f; // metres: rounding loses no triangle

    private readonly Vertex[] _vertices;
    private readonly ushort[] _indices;
    private readonly (Vector3 Low, Vector3 High)[] _boxes; // the largest is number 1, and in number n lie 2n and 2n + 1
    private readonly int _smallest; // the first of those

    public TriangleBoxes(Vertex[] vertices, ushort[] indices)
    {
        (_vertices, _indices) = (vertices, indices);
        _smallest = (int)BitOperations.RoundUpToPowerOf2((uint)(indices.Length / 3 / InEach + 1));
        _boxes = new (Vector3, Vector3)[_smallest * 2];
        Array.Fill(_boxes, (new(float.MaxValue), new(float.MinValue)));
        for (var i = 0; i < indices.Length; i++)
        {
            ref var box = ref _boxes[_smallest + i / 3 / InEach];
            var corner = vertices[indices[i]].Position;
            box = (Vector3.Min(box.Low, corner - new Vector3(Rim)), Vector3.Max(box.High, corner + new Vector3(Rim)));
        }
        for (var i = _smallest - 1; i > 0; i--)
        {
            var (one, other) = (_boxes[i * 2], _boxes[i * 2 + 1]);
            _boxes[i] = (Vector3.Min(one.Low, other.Low), Vector3.Max(one.High, other.High));
        }
    }

    /// <summary>Whether that way leads through any triangle.</summary>
    public bool Meet(Vector3 from, Vector3 way) => Meet(1, from, way);

    /// <summary>Whether it leads through a box at all. Far cheaper than asking the triangles in it.</summary>
    public static bool Passes(Vector3 low, Vector3 high, Vector3 from, Vector3 way)
    {
        (low, high) = ((low - from) / way, (high - from) / way);
        Vector3 enter = Vector3.Min(low, high), leave = Vector3.Max(low, high);
        var first = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        var last = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, 1));
        return !(first > last); // along a face of the box there is no number, and the triangles decide
    }

    private bool Meet(int number, Vector3 from, Vector3 way)
    {
        var (low, high) = _boxes[number];
        if (low.X > high.X || !Passes(low, high, from, way)) return false;
        if (number < _smallest) return Meet(number * 2, from, way) || Meet(number * 2 + 1, from, way);
        var first = (number - _smallest) * InEach * 3;
        var end = Math.Min(first + InEach * 3, _indices.Length);
        for (var i = first; i < end; i += 3)
            if (MeetsTriangle(i, from, way)) return true;
        return false;
    }

    private bool MeetsTriangle(int first, Vector3 from, Vector3 way)
    {
        var a = _vertices[_indices[first]].Position;
        Vector3 u = _vertices[_indices[first + 1]].Position - a, v = _vertices[_indices[first + 2]].Position - a;
        var across = Vector3.Cross(way, v);
        var side = Vector3.Dot(u, across);
        if (MathF.Abs(side) < 1e-9f) return false;
        var away = from - a;
        var x = Vector3.Dot(away, across) / side;
        if (x is < 0 or > 1) return false;
        var up = Vector3.Cross(away, u);
        var y = Vector3.Dot(way, up) / side;
        var t = Vector3.Dot(v, up) / side;
        return y >= 0 && x + y <= 1 && t is > 0 and < 1;
    }
}
