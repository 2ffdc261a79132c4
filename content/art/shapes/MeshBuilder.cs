namespace Content.Art.Shapes;

/// <summary>Makes rounded meshes in code: boxes with soft edges, and bodies melted together from limbs.</summary>
public sealed partial class MeshBuilder : ShapeBuilder
{
    private record struct Limb(Vector3 A, Vector3 B, float RadiusA, float RadiusB, uint Color, int Sway);

    private readonly List<Limb> _limbs = [];

    /// <summary>A box whose edges are cut by <paramref name="round"/> and shaded as if they were round: 44 triangles.</summary>
    public MeshBuilder Box(Vector3 centre, Vector3 size, float round, uint color, Matrix4x4? turn = null)
    {
        var start = _vertices.Count;
        var matrix = turn ?? Matrix4x4.Identity;
        var inner = size / 2 - new Vector3(round);
        for (var corner = 0; corner < 8; corner++)
            for (var axis = 0; axis < 3; axis++)
            {
                var sign = new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
                var normal = sign * (axis == 0 ? Vector3.UnitX : axis == 1 ? Vector3.UnitY : Vector3.UnitZ);
                var position = Vector3.Transform(sign * inner + normal * round, matrix) + centre;
                Corner(position, Vector3.TransformNormal(normal, matrix), color, 0);
            }
        for (var axis = 0; axis < 3; axis++)
        {
            int u = 1 << (axis + 1) % 3, v = 1 << (axis + 2) % 3, w = 1 << axis;
            for (var side = 0; side < 2; side++)
            {
                var c = side * w;
                Quad(c, axis, c + u, axis, c + u + v, axis, c + v, axis); // the face
                var (a, b) = ((axis + 1) % 3, (axis + 2) % 3); // and two of the four edges that run along the axis
                for (var other = 0; other < 2; other++)
                {
                    var edge = side * u + other * v;
                    Quad(edge, a, edge + w, a, edge + w, b, edge, b);
                }
            }
        }
        for (var corner = 0; corner < 8; corner++) Outward(start + corner * 3, start + corner * 3 + 1, start + corner * 3 + 2, centre);
        return this;

        void Quad(int c0, int a0, int c1, int a1, int c2, int a2, int c3, int a3)
        {
            Outward(start + c0 * 3 + a0, start + c1 * 3 + a1, start + c2 * 3 + a2, centre);
            Outward(start + c0 * 3 + a0, start + c2 * 3 + a2, start + c3 * 3 + a3, centre);
        }
    }

    /// <summary>A tapered limb. Limbs are only gathered here; <see cref="Melt"/> turns them into one body.</summary>
    public MeshBuilder Add(Vector3 a, Vector3 b, float radiusA, float radiusB, uint color, int sway = 0)
    {
        _limbs.Add(new Limb(a, b, radiusA, radiusB, color, sway));
        return this;
    }

    public MeshBuilder Ball(Vector3 centre, float radius, uint color, int sway = 0) => Add(centre, centre, radius, radius, color, sway);

    /// <summary>
    /// Melts the gathered limbs into one smooth body (surface nets over their distance field).
    /// <paramref name="cell"/> sets how fine the mesh is, <paramref name="blend"/> how softly limbs flow together.
    /// </summary>
    public MeshBuilder Melt(float cell, float blend)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var limb in _limbs)
        {
            var radius = new Vector3(MathF.Max(limb.RadiusA, limb.RadiusB) + 2 * cell);
            min = Vector3.Min(min, Vector3.Min(limb.A, limb.B) - radius);
            max = Vector3.Max(max, Vector3.Max(limb.A, limb.B) + radius);
        }
        int nx = (int)((max.X - min.X) / cell) + 2, ny = (int)((max.Y - min.Y) / cell) + 2, nz = (int)((max.Z - min.Z) / cell) + 2;
        var field = new float[nx * ny * nz];
        for (var i = 0; i < field.Length; i++)
            field[i] = Distance(min + cell * new Vector3(i % nx, i / nx % ny, i / (nx * ny)), blend);

        var net = new SurfaceNet(field, nx, ny, min, cell);
        var start = _vertices.Count;
        foreach (var point in net.Points) AddSkinVertex(point, blend);
        foreach (var corner in net.Triangles) Indices(start + corner);
        _limbs.Clear();
        return this;
    }

    private static float Distance(in Limb limb, Vector3 p)
    {
        var t = Segments.Share(limb.A, limb.B, p);
        return Vector3.Distance(p, limb.A + (limb.B - limb.A) * t) - float.Lerp(limb.RadiusA, limb.RadiusB, t);
    }

    private float Distance(Vector3 p, float blend)
    {
        var sum = 0f;
        foreach (var limb in _limbs) sum += MathF.Exp(-Distance(limb, p) / blend);
        return sum > 0 ? -blend * MathF.Log(sum) : 1000;
    }

    private void AddSkinVertex(Vector3 p, float blend)
    {
        Vector3 normal = default;
        for (var axis = 0; axis < 3; axis++)
        {
            var delta = Vector3.Zero;
            delta[axis] = 0.01f;
            normal[axis] = Distance(p + delta, blend) - Distance(p - delta, blend);
        }
        normal = Vector3.Normalize(normal);
        p -= normal * Distance(p, blend); // back onto the true surface

        int nearest = 0, second = -1;
        for (var i = 1; i < _limbs.Count; i++)
            if (Distance(_limbs[i], p) < Distance(_limbs[nearest], p)) nearest = i;
        for (var i = 0; i < _limbs.Count; i++)
            if (_limbs[i].Sway != _limbs[nearest].Sway && (second < 0 || Distance(_limbs[i], p) < Distance(_limbs[second], p))) second = i;

        // The wind moves them alike where two limbs meet, and each in its own way a hand's breadth further on.
        var share = second < 0 ? 0 : 0.5f * Math.Clamp(1 - (Distance(_limbs[second], p) - Distance(_limbs[nearest], p)) / 0.12f, 0, 1);
        var sway = second < 0 ? _limbs[nearest].Sway : float.Lerp(_limbs[nearest].Sway, _limbs[second].Sway, share);
        Corner(p, normal, _limbs[nearest].Color, (uint)sway);
    }

    private void Outward(int a, int b, int c, Vector3 centre)
    {
        Vector3 p = _vertices[a].Position, q = _vertices[b].Position, r = _vertices[c].Position;
        var outward = Vector3.Dot(Vector3.Cross(q - p, r - p), (p + q + r) / 3 - centre) > 0;
        Indices(a, outward ? b : c, outward ? c : b);
    }
}
