namespace Content.Checks;

/// <summary>What one sees of a mesh from one side and from far away: for each pixel its paint, without any light.</summary>
internal sealed class Glimpse
{
    private readonly int _width;
    private readonly Vector3[] _seen; // each vertex: to the right and up in pixels, and away in metres
    private readonly float[] _away;

    /// <param name="ahead">Where one looks.</param>
    /// <param name="pixel">Metres.</param>
    public Glimpse(Mesh mesh, Vertex[] vertices, ushort[] triangles, Vector3 ahead, float pixel)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, right);
        var middle = (mesh.Low + mesh.High) / 2;
        var half = (int)(Vector3.Distance(mesh.Low, mesh.High) / 2 / pixel) + 2;
        _width = 2 * half;
        _away = new float[_width * _width];
        Paints = new uint[_width * _width];
        _seen = [.. vertices.Select(vertex => vertex.Position - middle).Select(at =>
            new Vector3(Vector3.Dot(at, right) / pixel + half, Vector3.Dot(at, up) / pixel + half, Vector3.Dot(at, ahead)))];
        Array.Fill(_away, float.PositiveInfinity);
        for (var t = 0; t < triangles.Length; t += 3) Draw(vertices, triangles[t], triangles[t + 1], triangles[t + 2]);
    }

    /// <summary>Zero where nothing is.</summary>
    public uint[] Paints { get; }

    /// <summary>Whether the paint is broader there than a line between two boards.</summary>
    public bool IsBroad(uint paint, int at) => Paints[at + 1] == paint && Paints[at + _width] == paint;

    /// <summary>Whether the same paint is there, or right beside it.</summary>
    public bool Shows(uint paint, int at, int alike)
    {
        if (Paints[at] == paint) return true;
        for (var row = at - _width; row <= at + _width; row += _width)
            for (var near = row - 1; near <= row + 1; near++)
                if (Paints[near] != 0 && HurtLooks.AreAlike(paint, Paints[near], alike)) return true;
        return false;
    }

    private void Draw(Vertex[] vertices, int a, int b, int c)
    {
        Vector3 from = _seen[a], u = _seen[b] - from, v = _seen[c] - from;
        var area = u.X * v.Y - u.Y * v.X;
        if (area >= 0) return; // its back
        var low = Vector3.Min(from, Vector3.Min(_seen[b], _seen[c]));
        var high = Vector3.Max(from, Vector3.Max(_seen[b], _seen[c]));
        for (var y = (int)(low.Y + 0.5f); y + 0.5f <= high.Y; y++)
            for (var x = (int)(low.X + 0.5f); x + 0.5f <= high.X; x++)
            {
                float dx = x + 0.5f - from.X, dy = y + 0.5f - from.Y;
                float ofB = (dx * v.Y - dy * v.X) / area, ofC = (dy * u.X - dx * u.Y) / area, ofA = 1 - ofB - ofC;
                var away = from.Z + ofB * u.Z + ofC * v.Z;
                var at = y * _width + x;
                if (ofA < 0 || ofB < 0 || ofC < 0 || away >= _away[at]) continue;
                _away[at] = away;
                Paints[at] = vertices[ofA >= ofB && ofA >= ofC ? a : ofB >= ofC ? b : c].Color | 0xFF000000;
            }
    }
}
