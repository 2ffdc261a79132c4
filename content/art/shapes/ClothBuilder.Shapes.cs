using System.Runtime.CompilerServices;

namespace Content.Art.Shapes;

// Things that are turned, bent and painted on, and the last look over all of it.
public sealed partial class ClothBuilder
{
    private const float ShadeReach = 0.07f, BuriedBelow = 0.03f; // metres
    private const float SmallestArea = 0.000002f;

    /// <summary>Joins rings into one closed skin. <paramref name="square"/> pushes round rings toward rectangles.</summary>
    public ClothBuilder Loft(ReadOnlySpan<Ring> rings, int sides, uint color, int bone = 0, float square = 0)
    {
        int first = _vertices.Count, firstIndex = _indices.Count;
        foreach (var ring in rings)
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                var push = float.Lerp(1, 1 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)), square);
                Corner(ring.Centre + (ring.Right * cos + ring.Up * sin) * push, default, color, Vertex.PackSkin(bone));
            }
        for (var ring = 0; ring < rings.Length - 1; ring++)
            for (var i = 0; i < sides; i++)
            {
                int a = first + ring * sides + i, b = first + ring * sides + (i + 1) % sides;
                Indices(a, b, a + sides, b, b + sides, a + sides);
            }
        Cap(rings[0].Centre, first, last: false);
        Cap(rings[^1].Centre, _vertices.Count - 1 - sides, last: true);
        Smooth(first, firstIndex);
        return this;

        void Cap(Vector3 centre, int ring, bool last)
        {
            for (var i = 0; i < sides; i++)
            {
                int a = ring + i, b = ring + (i + 1) % sides;
                Indices(_vertices.Count, last ? a : b, last ? b : a);
            }
            Corner(centre, default, color, Vertex.PackSkin(bone));
        }
    }

    /// <summary>
    /// Turns a profile of (radius, height) steps about the vertical axis, from the top down. <paramref name="shape"/> may then bend
    /// the result, and <paramref name="place"/> puts it where it belongs.
    /// </summary>
    public ClothBuilder Turn(ReadOnlySpan<(float Radius, float Height)> profile, int sides, uint color, Matrix4x4 place, int bone = 0, Func<Vector3, Vector3>? shape = null)
    {
        int first = _vertices.Count, firstIndex = _indices.Count;
        Span<Ring> rings = stackalloc Ring[profile.Length];
        for (var i = 0; i < rings.Length; i++) rings[i] = new(new(0, profile[i].Height, 0), new(profile[i].Radius, 0, 0), new(0, 0, profile[i].Radius));
        Loft(rings, sides, color, bone);
        for (var i = first; i < _vertices.Count; i++)
        {
            var p = _vertices[i].Position;
            _vertices[i] = _vertices[i] with { Position = Vector3.Transform(shape == null ? p : shape(p), place) };
        }
        Smooth(first, firstIndex);
        return this;
    }

    /// <summary>A round cord through the given points.</summary>
    public ClothBuilder Cord(ReadOnlySpan<Vector3> points, float radius, int sides, uint color, int bone = 0, float endRadius = -1)
    {
        Span<Ring> rings = stackalloc Ring[points.Length];
        var side = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
        {
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            if (i == 0) side = MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX;
            side = Vector3.Normalize(side - along * Vector3.Dot(side, along));
            var r = endRadius < 0 ? radius : float.Lerp(radius, endRadius, i / (points.Length - 1f));
            rings[i] = new(points[i], side * r, Vector3.Cross(along, side) * r);
        }
        return Loft(rings, sides, color, bone);
    }

    /// <summary>A small egg, for noses, ears and buns.</summary>
    public ClothBuilder Bead(Vector3 centre, Vector3 radius, uint color, int bone = 0, int sides = 6)
    {
        Span<(float, float)> profile = stackalloc (float, float)[4];
        for (var i = 0; i < 4; i++) profile[i] = (MathF.Sin(0.45f + i * 0.747f), MathF.Cos(0.45f + i * 0.747f));
        return Turn(profile, sides, color, Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(centre), bone);
    }

    /// <summary>An oval painted onto the front of the form, for eyes, cheeks and buttons.</summary>
    public ClothBuilder Paint(Vector2 centre, Vector2 size, float tilt, uint color, int bone, int sides = 10, float lift = 0.003f)
    {
        var middle = _vertices.Count;
        var (turnSin, turnCos) = MathF.SinCos(tilt);
        PaintDot(centre, color, Vertex.PackSkin(bone), lift);
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var p = new Vector2(cos, sin) * size;
            PaintDot(centre + new Vector2(p.X * turnCos - p.Y * turnSin, p.X * turnSin + p.Y * turnCos), color, Vertex.PackSkin(bone), lift);
            Indices(middle, middle + 1 + i, middle + 1 + (i + 1) % sides);
        }
        return this;
    }

    /// <summary>One vertex on the front of the form.</summary>
    public void PaintDot(Vector2 at, uint color, uint skin, float lift)
    {
        var p = Front(at, 0);
        var normal = Slope(p);
        Corner(p + normal * lift, normal, color, skin);
    }

    /// <summary>A point in front of the form, this far above its surface.</summary>
    public Vector3 Front(Vector2 at, float lift)
    {
        var p = new Vector3(at, 1);
        for (var i = 0; i < 24; i++) p.Z -= Distance(p) - lift;
        return p;
    }

    /// <summary>Darkens the corners that little light reaches, under the chin or between the legs, and drops what lies inside the body.</summary>
    public ClothBuilder Finish(float shade)
    {
        var buried = new bool[_vertices.Count];
        for (var i = 0; i < _vertices.Count; i++)
        {
            buried[i] = ToSolid(_vertices[i].Position) < -BuriedBelow;
            _vertices[i] = Shaded(_vertices[i], shade);
        }
        Drop(buried);
        return this;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float ToSolid(Vector3 point)
    {
        var least = float.MaxValue;
        foreach (var limb in _solid) least = MathF.Min(least, limb.Distance(point));
        return least;
    }

    /// <summary>Red fades least, so that shadows on skin stay warm.</summary>
    private Vertex Shaded(Vertex vertex, float shade)
    {
        var room = ToSolid(vertex.Position + Vertex.Unpack(vertex.Normal) * ShadeReach);
        var light = 1 - shade * (1 - Math.Clamp(room / ShadeReach, 0, 1));
        return vertex with { Color = Dim(0, 0.8f) | Dim(8, 1.1f) | Dim(16, 1.0f) | vertex.Color & 0xFF000000 };

        uint Dim(int shift, float power) => (uint)((vertex.Color >> shift & 255) * MathF.Pow(light, power)) << shift;
    }

    /// <summary>The triangles that nobody could see: those of buried corners, and those without an area.</summary>
    private void Drop(bool[] buried)
    {
        var kept = 0;
        for (var i = 0; i < _indices.Count; i += 3)
        {
            int a = _indices[i], b = _indices[i + 1], c = _indices[i + 2];
            if (Facing(a, b, c).Length() / 2 < SmallestArea || buried[a] && buried[b] && buried[c]) continue;
            for (var k = 0; k < 3; k++) _indices[kept++] = _indices[i + k];
        }
        _indices.RemoveRange(kept, _indices.Count - kept);
    }

    /// <summary>A triangle's normal, as long as twice its area.</summary>
    private Vector3 Facing(int a, int b, int c) => Vector3.Cross(_vertices[b].Position - _vertices[a].Position, _vertices[c].Position - _vertices[a].Position);

    /// <summary>Gives the vertices from <paramref name="first"/> on the mean normal of their triangles.</summary>
    private void Smooth(int first, int firstIndex)
    {
        Span<Vector3> normals = new Vector3[_vertices.Count - first];
        for (var i = firstIndex; i < _indices.Count; i += 3)
        {
            int a = _indices[i], b = _indices[i + 1], c = _indices[i + 2];
            var normal = Facing(a, b, c);
            normals[a - first] += normal;
            normals[b - first] += normal;
            normals[c - first] += normal;
        }
        for (var i = 0; i < normals.Length; i++) _vertices[first + i] = _vertices[first + i] with { Normal = Vertex.Pack(Vector3.Normalize(normals[i])) };
    }
}
