using System.Runtime.CompilerServices;

namespace Content.Art.Shapes;

/// <summary>What one sees of a mesh from one side and from far away, without any light.</summary>
internal sealed class Glimpse
{
    private const int Nothing = -1;

    private readonly ushort[] _triangles;
    private readonly float _pixel;
    private readonly int _width;
    private readonly Vector3[] _seen; // each vertex: to the right and up in pixels, and away in metres
    private readonly float[] _away;
    private readonly int[] _corners; // of the triangles: for each pixel the nearest one
    private readonly Lazy<uint[]> _paints;

    /// <param name="ahead">Where one looks.</param>
    /// <param name="pixel">Metres.</param>
    public Glimpse(Mesh mesh, Vertex[] vertices, ushort[] triangles, Vector3 ahead, float pixel)
    {
        _triangles = triangles;
        _pixel = pixel;
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, right);
        var middle = (mesh.Low + mesh.High) / 2;
        var half = (int)(Vector3.Distance(mesh.Low, mesh.High) / 2 / pixel) + 2;
        _width = 2 * half;
        _away = new float[_width * _width];
        _corners = new int[_width * _width];
        _seen = Array.ConvertAll(vertices, vertex => See(vertex.Position - middle));
        Array.Fill(_away, float.PositiveInfinity);
        Array.Fill(_corners, Nothing);
        for (var t = 0; t < triangles.Length; t += 3) Draw(t);
        _paints = new(() => [.. _corners.Select(corner => corner == Nothing ? 0 : vertices[triangles[corner]].Color | 0xFF000000)]);

        Vector3 See(Vector3 at) => new(Vector3.Dot(at, right) / pixel + half, Vector3.Dot(at, up) / pixel + half, Vector3.Dot(at, ahead));
    }

    /// <summary>For each pixel its paint, and zero where nothing is.</summary>
    public uint[] Paints => _paints.Value;

    /// <summary>Notes each triangle of which one sees something, however small it is.</summary>
    public void Note(bool[] seen)
    {
        foreach (var corner in _corners)
            if (corner != Nothing) seen[corner / 3] = true;
        for (var t = 0; t < _triangles.Length; t += 3) seen[t / 3] = seen[t / 3] || ShowsMiddle(t);
    }

    /// <summary>Whether the paint is broader there than a line between two boards.</summary>
    public bool IsBroad(uint paint, int at) => Paints[at + 1] == paint && Paints[at + _width] == paint;

    /// <summary>Whether the same paint is there, or right beside it.</summary>
    public bool Shows(uint paint, int at, int alike)
    {
        if (Paints[at] == paint) return true;
        for (var row = at - _width; row <= at + _width; row += _width)
            for (var near = row - 1; near <= row + 1; near++)
                if (Paints[near] != 0 && AreAlike(paint, Paints[near], alike)) return true;
        return false;
    }

    /// <param name="most">Of 255: by so much red, green and blue may differ.</param>
    public static bool AreAlike(uint one, uint other, int most)
    {
        for (var shift = 0; shift < 24; shift += 8)
            if (Math.Abs((int)(one >> shift & 255) - (int)(other >> shift & 255)) > most) return false;
        return true;
    }

    /// <summary>It may lie between the middles of all pixels.</summary>
    private bool ShowsMiddle(int t)
    {
        Vector3 a = _seen[_triangles[t]], b = _seen[_triangles[t + 1]], c = _seen[_triangles[t + 2]];
        var middle = (a + b + c) / 3;
        return Turn(b - a, c - a) < 0 && middle.Z < _away[(int)middle.Y * _width + (int)middle.X] + _pixel;
    }

    /// <summary>Below zero it shows its front.</summary>
    private static float Turn(Vector3 u, Vector3 v) => u.X * v.Y - u.Y * v.X;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // a second is too short for the compiler to find out by itself
    private void Draw(int t)
    {
        Vector3 from = _seen[_triangles[t]], b = _seen[_triangles[t + 1]], c = _seen[_triangles[t + 2]], u = b - from, v = c - from;
        var area = Turn(u, v);
        if (area >= 0) return;
        var low = Vector3.Min(from, Vector3.Min(b, c));
        var high = Vector3.Max(from, Vector3.Max(b, c));
        for (var y = (int)(low.Y + 0.5f); y + 0.5f <= high.Y; y++)
            for (var x = (int)(low.X + 0.5f); x + 0.5f <= high.X; x++)
            {
                float dx = x + 0.5f - from.X, dy = y + 0.5f - from.Y;
                float ofB = (dx * v.Y - dy * v.X) / area, ofC = (dy * u.X - dx * u.Y) / area, ofA = 1 - ofB - ofC;
                var away = from.Z + ofB * u.Z + ofC * v.Z;
                var at = y * _width + x;
                if (ofA < 0 || ofB < 0 || ofC < 0 || away >= _away[at]) continue;
                _away[at] = away;
                _corners[at] = ofA >= ofB && ofA >= ofC ? t : ofB >= ofC ? t + 1 : t + 2;
            }
    }
}
