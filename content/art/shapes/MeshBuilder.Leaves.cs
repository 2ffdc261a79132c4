using System.Runtime.InteropServices;

namespace Content.Art.Shapes;

/// <summary>Soft shapes: limbs that melt into one body, and the leaves or straws on it.</summary>
public sealed partial class MeshBuilder
{
    private static readonly (float Forth, float Aside)[]
        Leaf = [(0, 0), (0.3f, 0.95f), (0.74f, 0.8f), (1, 0), (0.74f, -0.8f), (0.3f, -0.95f)],
        Straw = [(0, 0), (0.4f, 1), (1, 0), (0.4f, -1)];

    /// <summary>A limb for <see cref="Melt"/>; <paramref name="sway"/> is how far the wind moves it, 0 to 255.</summary>
    public MeshBuilder Tube(double x1, double y1, double z1, double x2, double y2, double z2, double r1, double r2, uint color, int sway = 0)
        => Add(Point(x1, y1, z1), Point(x2, y2, z2), (float)r1, (float)r2, color, sway);

    public MeshBuilder Ball(double x, double y, double z, double radius, uint color, int sway = 0) => Ball(Point(x, y, z), (float)radius, color, sway);

    /// <summary>The wind moves all that is built so far, the more the higher it is.</summary>
    public MeshBuilder Sway()
    {
        const float PerMetre = 90;
        foreach (ref var vertex in CollectionsMarshal.AsSpan(_vertices)) vertex.Skin = (uint)Math.Clamp(vertex.Position.Y * PerMetre, 0, 255);
        return this;
    }

    public MeshBuilder Melt(double cell, double blend = 0.03) => Melt((float)cell, (float)blend);

    /// <summary>Melts the gathered limbs and covers them with leaves, or with straws if they are narrow; lighter toward the top.</summary>
    public MeshBuilder Fluff(double cell, double blend, int leaves, double length, double width, double lift = 0.35)
    {
        var start = _vertices.Count;
        var firstIndex = _indices.Count;
        Melt(cell, blend);
        var body = CollectionsMarshal.AsSpan(_vertices)[start..];
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (ref var vertex in body) (low, high) = (MathF.Min(low, vertex.Position.Y), MathF.Max(high, vertex.Position.Y));
        foreach (ref var vertex in body) vertex.Color = Palette.Shade(vertex.Color, 0.86 + 0.16 * (vertex.Position.Y - low) / (high - low));

        var random = new Random(leaves);
        var triangles = (_indices.Count - firstIndex) / 3;
        for (var i = 0; i < leaves; i++)
        {
            var triangle = (int)((i + random.NextDouble()) * triangles / leaves); // evenly over the body
            AddLeaf(firstIndex + 3 * triangle, random, length, width, lift);
        }
        return this;
    }

    /// <summary>It hangs from the middle of the triangle whose corners begin at that index.</summary>
    private void AddLeaf(int corner, Random random, double length, double width, double lift)
    {
        Vertex a = _vertices[_indices[corner]], b = _vertices[_indices[corner + 1]], c = _vertices[_indices[corner + 2]];
        var normal = Vector3.Normalize(Vertex.Unpack(a.Normal) + Vertex.Unpack(b.Normal) + Vertex.Unpack(c.Normal));
        var down = new Vector3(random.NextSingle() - 0.5f, -0.75f, random.NextSingle() - 0.5f);
        var along = Vector3.Normalize(down - normal * Vector3.Dot(down, normal) + normal * (float)lift) * (float)length * (0.75f + 0.5f * random.NextSingle());
        var side = Vector3.Normalize(Vector3.Cross(normal, along)) * (float)width / 2;
        var foot = (a.Position + b.Position + c.Position) / 3 - normal * 0.02f;
        var color = Palette.Shade(a.Color, 0.94 + 0.16 * random.NextDouble());
        var first = _vertices.Count;
        var outline = width < 0.2 * length ? Straw : Leaf;
        foreach (var (forth, aside) in outline) Corner(foot + along * forth + side * aside, normal, color, a.Skin);
        for (var next = 1; next < outline.Length - 1; next++) Indices(first, first + next + 1, first + next);
    }
}
