namespace Content.Art.Horses;

/// <summary>
/// The one texture sheet of body and hair. The skin is cut into patches that face one way and laid flat; since each texel
/// knows its place on the horse, coats are painted in space and no cut ever shows.
/// </summary>
public sealed class Sheet
{
    public const int Size = 512;
    private const int GapTexels = 4;
    private const float Gap = (float)GapTexels / Size;
    private const float LargestStep = 8, FinestStep = 0.001f; // of the search for a scale, in sheets a metre
    private const float Brim = 0.001f; // so that no texel is lost between two triangles

    public readonly Texel[] Texels = new Texel[Size * Size];

    public Mesh Lay(Skin skin, string title)
    {
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var patches in Patch.Cut(skin).GroupBy(patch => patch.Part))
            foreach (var laid in Fit([.. patches.OrderByDescending(patch => patch.Size.Y)], Field(patches.Key)))
            {
                AddToMesh(skin, laid, vertices, indices);
                foreach (var triangle in laid.Patch.Triangles) Draw(skin, laid, triangle);
            }
        return new([.. vertices], [.. indices], title);
    }

    /// <summary>Gets the sheet ready for painting, when all is laid on it: each texel of hair learns which lock it belongs to.</summary>
    public void Finish(Clay hair)
    {
        Spread();
        foreach (ref var texel in Texels.AsSpan())
        {
            if (texel is not { Ring: > 0, Part: Part.Hair }) continue;
            var (limb, _, along) = hair.Nearest(texel.At);
            texel.Hair = (limb, limb == 0 ? 0 : along); // the first is the crest, where all others begin
        }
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

    /// <summary>As large as the field has room for.</summary>
    private static List<Laid> Fit(Patch[] patches, (Vector2 Min, Vector2 Size) field)
    {
        var scale = 0f;
        for (var step = LargestStep; step > FinestStep; step /= 2)
            if (InRows(patches, field, scale + step) != null) scale += step;
        return InRows(patches, field, scale) ?? throw new InvalidOperationException($"The sheet has no room for all patches of {patches[0].Part}.");
    }

    /// <summary>Nothing if they do not fit.</summary>
    private static List<Laid>? InRows(Patch[] patches, (Vector2 Min, Vector2 Size) field, float scale)
    {
        var all = new List<Laid>(patches.Length);
        var place = new Vector2(Gap);
        var row = 0f;
        foreach (var patch in patches)
        {
            var size = patch.Size * scale + new Vector2(Gap);
            if (place.X + size.X > field.Size.X)
            {
                place = new(Gap, place.Y + row);
                row = 0;
            }
            if (Vector2.GreaterThanAny(place + size, field.Size)) return null;
            all.Add(new(patch, field.Min + place, scale));
            place.X += size.X;
            row = MathF.Max(row, size.Y);
        }
        return all;
    }

    /// <summary>A point at a cut becomes one vertex for each patch.</summary>
    private static void AddToMesh(Skin skin, Laid laid, List<Vertex> vertices, List<ushort> indices)
    {
        Dictionary<int, ushort> numbers = [];
        foreach (var triangle in laid.Patch.Triangles)
            foreach (var point in skin.CornersOf(triangle))
            {
                if (numbers.TryAdd(point, checked((ushort)vertices.Count))) vertices.Add(VertexOf(point));
                indices.Add(numbers[point]);
            }

        Vertex VertexOf(int point) => new()
        {
            Position = skin.Points[point],
            Normal = Vertex.Pack(skin.Normals[point], skin.Open[point]),
            Color = 0xFFFFFF,
            Sheet = Vertex.Pack(laid.OnSheet(skin.Points[point])),
            Skin = skin.Weights[point],
        };
    }

    /// <summary>Tells the texels under a triangle where on the horse they are.</summary>
    private void Draw(Skin skin, Laid laid, int triangle)
    {
        var corners = skin.CornersOf(triangle);
        int i = corners[0], j = corners[1], k = corners[2];
        Vector2 a = InTexels(i), b = InTexels(j), c = InTexels(k);
        var area = Cross(b - a, c - a);
        Paint((a + b + c) / 3, 1 / 3f, 1 / 3f); // the smallest ones cover no texel's middle, but need one too
        if (area == 0) return;
        var (low, high) = (Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));
        for (var y = (int)low.Y; y <= (int)high.Y; y++)
            for (var x = (int)low.X; x <= (int)high.X; x++)
            {
                var middle = new Vector2(x + 0.5f, y + 0.5f);
                float ofB = Cross(middle - a, c - a) / area, ofC = Cross(b - a, middle - a) / area;
                if (ofB > -Brim && ofC > -Brim && ofB + ofC < 1 + Brim) Paint(middle, ofB, ofC);
            }

        Vector2 InTexels(int point) => Size * laid.OnSheet(skin.Points[point]);

        void Paint(Vector2 at, float ofB, float ofC)
        {
            Texels[(int)at.Y * Size + (int)at.X] = new(Between(skin.Points), Vector3.Normalize(Between(skin.Normals)), laid.Patch.Part) { Ring = 1 };

            Vector3 Between(List<Vector3> values) => values[i] * (1 - ofB - ofC) + values[j] * ofB + values[k] * ofC;
        }
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Lets every patch grow until the sheet is full: seen from afar, whatever lies beside a small one shines through.</summary>
    private void Spread()
    {
        var isGrowing = true;
        for (byte ring = 1; isGrowing && ring < byte.MaxValue; ring++)
        {
            isGrowing = false;
            for (var i = Size; i < Texels.Length - Size; i++)
                if (Texels[i].Ring == 0)
                    foreach (var from in (ReadOnlySpan<int>)[i - 1, i + 1, i - Size, i + Size])
                        if (Texels[from].Ring is > 0 and var found && found <= ring) (Texels[i], isGrowing) = (Texels[from] with { Ring = (byte)(ring + 1) }, true);
        }
    }

    /// <summary>A patch at its place, in shares of the sheet.</summary>
    private readonly record struct Laid(Patch Patch, Vector2 Corner, float Scale)
    {
        public Vector2 OnSheet(Vector3 point) => Corner + Patch.Flat(point) * Scale;
    }
}
