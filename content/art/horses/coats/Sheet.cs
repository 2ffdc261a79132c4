namespace Content.Art.Horses;

/// <summary>
/// The one texture sheet of body and hair. The skin is cut into pieces that face one way and laid flat; since each texel
/// knows its place on the horse, coats are painted in space and no cut ever shows.
/// </summary>
public sealed class Sheet
{
    public const int Size = 512;
    private const float Gap = 4f / Size;

    private static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    public readonly Texel[] Texels = new Texel[Size * Size];

    private sealed record Piece(List<int> Triangles, Vector3 Across, Vector3 Up, Vector2 Min, Vector2 Size)
    {
        public Vector2 Place;
    }

    /// <summary>The coat lies on the left, hair in the upper right, muzzle, hooves and eyes in the lower right.</summary>
    private static (Vector2 Min, Vector2 Size) Field(Part part) => part switch
    {
        Part.Fur => (new(0, 0), new(0.75f, 1)),
        Part.Hair => (new(0.75f, 0.60f), new(0.25f, 0.40f)),
        Part.Muzzle => (new(0.75f, 0.37f), new(0.25f, 0.23f)),
        Part.Hoof => (new(0.75f, 0.23f), new(0.25f, 0.14f)),
        Part.Lid => (new(0.75f, 0.16f), new(0.25f, 0.07f)),
        _ => (new(0.75f, 0), new(0.25f, 0.16f)),
    };

    public Mesh Lay(Skin skin, string title)
    {
        var pieces = Cut(skin);
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var group in pieces.GroupBy(p => skin.Parts[p.Triangles[0]]))
        {
            var (min, size) = Field(group.Key);
            var sorted = group.OrderByDescending(p => p.Size.Y).ToArray();
            float scale = 0;
            for (var step = 8f; step > 0.001f; step /= 2) if (Pack(sorted, size, scale + step)) scale += step;
            Pack(sorted, size, scale);
            foreach (var piece in sorted)
            {
                var names = new Dictionary<int, ushort>();
                foreach (var t in piece.Triangles)
                    for (var k = 0; k < 3; k++)
                    {
                        var point = skin.Triangles[t * 3 + k];
                        if (!names.TryGetValue(point, out var name))
                        {
                            names[point] = name = checked((ushort)vertices.Count);
                            var uv = min + piece.Place + (Flat(skin.Points[point], piece) - piece.Min) * scale;
                            vertices.Add(new() { Position = skin.Points[point], Normal = Vertex.Pack(skin.Normals[point], skin.Open[point]), Color = 0xFFFFFF, Sheet = Vertex.Pack(uv), Skin = skin.Weights[point] });
                        }
                        indices.Add(name);
                    }
                Draw(skin, piece, min, scale);
            }
        }
        return new([.. vertices], [.. indices], title);
    }

    /// <summary>Gets the sheet ready for painting, when all is laid on it: each texel of hair learns which lock it belongs to.</summary>
    public void Finish(Clay hair)
    {
        Spread();
        foreach (ref var texel in Texels.AsSpan())
            if (texel.Ring > 0 && texel.Part == Part.Hair && hair.Nearest(texel.At) is var near) texel.Hair = (near.Limb, near.Limb == 0 ? 0 : near.Along); // the first is the crest, where all others begin
    }

    private static Vector2 Flat(Vector3 p, Piece piece) => new(Vector3.Dot(p, piece.Across), Vector3.Dot(p, piece.Up));

    /// <summary>Neighbouring triangles of one part and one limb that face roughly the same way form a piece.</summary>
    private static List<Piece> Cut(Skin skin)
    {
        var count = skin.Triangles.Count / 3;
        var neighbours = new Dictionary<(int, int), int>();
        for (var t = 0; t < count; t++)
            for (var k = 0; k < 3; k++) neighbours[(skin.Triangles[t * 3 + k], skin.Triangles[t * 3 + (k + 1) % 3])] = t;
        var facing = new Vector3[count];
        for (var t = 0; t < count; t++)
        {
            var a = skin.Points[skin.Triangles[t * 3]];
            facing[t] = Vector3.Normalize(Vector3.Cross(skin.Points[skin.Triangles[t * 3 + 1]] - a, skin.Points[skin.Triangles[t * 3 + 2]] - a));
        }

        var taken = new bool[count];
        var pieces = new List<Piece>();
        foreach (var limit in new[] { 0.5f, 0 })
            foreach (var side in Sides)
                for (var seed = 0; seed < count; seed++)
                {
                    if (taken[seed] || Vector3.Dot(facing[seed], side) <= limit) continue;
                    var triangles = new List<int> { seed };
                    taken[seed] = true;
                    for (var i = 0; i < triangles.Count; i++)
                        for (var k = 0; k < 3; k++)
                        {
                            var t = triangles[i];
                            if (!neighbours.TryGetValue((skin.Triangles[t * 3 + (k + 1) % 3], skin.Triangles[t * 3 + k]), out var next) || taken[next]) continue;
                            if (Kind(next) != Kind(seed) || Vector3.Dot(facing[next], side) <= limit) continue;
                            taken[next] = true;
                            triangles.Add(next);
                        }
                    var across = side.X != 0 ? Vector3.UnitZ : Vector3.UnitX;
                    var up = side.Y != 0 ? Vector3.UnitZ : Vector3.UnitY;
                    var piece = new Piece(triangles, across, up, default, default);
                    var points = triangles.SelectMany(t => new[] { skin.Triangles[t * 3], skin.Triangles[t * 3 + 1], skin.Triangles[t * 3 + 2] }).Select(p => Flat(skin.Points[p], piece)).ToArray();
                    var min = points.Aggregate(Vector2.Min);
                    pieces.Add(piece with { Min = min, Size = points.Aggregate(Vector2.Max) - min });
                }
        return pieces;

        (Part, int) Kind(int t) => (skin.Parts[t], (Bone)(skin.Weights[skin.Triangles[t * 3]] & 255) switch
        {
            <= Bone.Chest => 0,
            < Bone.UpperLegFL => 1,
            var bone => 2 + (bone - Bone.UpperLegFL) / 3,
        });
    }

    /// <summary>Puts the pieces into rows, the highest first. False if they do not fit.</summary>
    private static bool Pack(Piece[] pieces, Vector2 room, float scale)
    {
        var (place, row) = (new Vector2(Gap), 0f);
        foreach (var piece in pieces)
        {
            var size = piece.Size * scale + new Vector2(Gap);
            if (place.X + size.X > room.X) (place, row) = (new(Gap, place.Y + row), 0);
            if (place.X + size.X > room.X || place.Y + size.Y > room.Y) return false;
            piece.Place = place;
            place.X += size.X;
            row = MathF.Max(row, size.Y);
        }
        return true;
    }

    private void Draw(Skin skin, Piece piece, Vector2 min, float scale)
    {
        foreach (var t in piece.Triangles)
        {
            int i = skin.Triangles[t * 3], j = skin.Triangles[t * 3 + 1], k = skin.Triangles[t * 3 + 2];
            Vector2 a = OnSheet(i), b = OnSheet(j), c = OnSheet(k);
            var area = Cross(b - a, c - a);
            Paint((a + b + c) / 3, 1 / 3f, 1 / 3f); // the smallest ones cover no texel's middle, but need one too
            if (area == 0) continue;
            var (low, high) = (Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));
            for (var y = (int)low.Y; y <= (int)high.Y; y++)
                for (var x = (int)low.X; x <= (int)high.X; x++)
                {
                    var p = new Vector2(x + 0.5f, y + 0.5f);
                    float v = Cross(p - a, c - a) / area, w = Cross(b - a, p - a) / area;
                    if (v > -0.001f && w > -0.001f && v + w < 1.001f) Paint(p, v, w);
                }

            void Paint(Vector2 at, float v, float w) => Texels[(int)at.Y * Size + (int)at.X] = new(
                skin.Points[i] * (1 - v - w) + skin.Points[j] * v + skin.Points[k] * w,
                Vector3.Normalize(skin.Normals[i] * (1 - v - w) + skin.Normals[j] * v + skin.Normals[k] * w),
                skin.Parts[t])
            { Ring = 1 };
        }

        Vector2 OnSheet(int point) => Size * (min + piece.Place + (Flat(skin.Points[point], piece) - piece.Min) * scale);
        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    /// <summary>Lets every piece grow into the gaps, so that they do not shine through when the sheet is seen from afar.</summary>
    private void Spread()
    {
        for (byte ring = 1; ring <= 4; ring++)
            for (var i = Size; i < Texels.Length - Size; i++)
                if (Texels[i].Ring == 0)
                    foreach (var from in (ReadOnlySpan<int>)[i - 1, i + 1, i - Size, i + Size])
                        if (Texels[from].Ring is > 0 and var found && found <= ring) Texels[i] = Texels[from] with { Ring = (byte)(ring + 1) };
    }
}
