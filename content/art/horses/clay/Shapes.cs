namespace Content.Art.Horses;

/// <summary>Shapes with few triangles, for what need not be melted from clay: straps, cloths, leaves, eyes.</summary>
public sealed partial class Skin
{
    /// <summary>Lays a strap over a body, on a smooth way from point to point.</summary>
    public Skin Strap(Part part, Clay body, float width, float thickness, params Vector3[] path)
    {
        const int Steps = 2;
        return Drape(part, body, thickness, (path.Length - 1) * Steps + 1, 2, (row, column) =>
        {
            var p = On(row);
            return p + Vector3.Normalize(Vector3.Cross(On(row + 0.5f) - On(row - 0.5f), body.Normal(p))) * ((column - 0.5f) * width);
        });

        Vector3 On(float row)
        {
            var i = Math.Clamp((int)(row / Steps), 0, path.Length - 2);
            return CatmullRom.At(Of(i - 1), Of(i), Of(i + 1), Of(i + 2), row / Steps - i);
        }

        Vector3 Of(int i) => path[Math.Clamp(i, 0, path.Length - 1)];
    }

    /// <summary>
    /// Lays a cloth over a body. Its corners are brought onto the surface and lifted by the thickness; a hem runs around them.
    /// </summary>
    public Skin Drape(Part part, Clay body, float thickness, int rows, int columns, Func<int, int, Vector3> corner)
    {
        var start = corner(0, 0);
        var upward = Vector3.Dot(Vector3.Cross(corner(0, 1) - start, corner(1, 0) - start), body.Normal(start)) > 0;
        Span<float> weights = stackalloc float[Skeleton.Count];
        for (var row = -1; row <= rows; row++)
            for (var column = -1; column <= columns; column++)
            {
                var hem = row < 0 || row == rows || column < 0 || column == columns;
                var p = corner(Math.Clamp(row, 0, rows - 1), Math.Clamp(column, 0, columns - 1));
                for (var i = 0; i < 6; i++) p -= body.Normal(p) * body.Distance(p) * 0.9f;
                var n = body.Normal(p);
                body.Weigh(p, weights);
                Points.Add(p + n * (hem ? -0.01f : thickness));
                Normals.Add(n);
                Open.Add(hem ? 0.5f : 1);
                Weights.Add(Strongest(weights));
                int d = Points.Count - 1, c = d - 1, b = d - columns - 2, a = b - 1;
                if (row < 0 || column < 0) continue;
                if (upward) Quad(part, a, b, c, d);
                else Quad(part, b, a, d, c);
            }
        return this;
    }

    /// <summary>Turns a line of (radius, height) around the y axis, from below to above.</summary>
    public Skin Turn(Part part, Vector3 middle, int corners, params ReadOnlySpan<(float Radius, float Height)> line)
    {
        for (var i = 0; i < line.Length; i++)
        {
            var (before, after) = (line[Math.Max(i - 1, 0)], line[Math.Min(i + 1, line.Length - 1)]);
            var slope = Vector2.Normalize(new(after.Height - before.Height, before.Radius - after.Radius));
            for (var corner = 0; corner < corners; corner++)
            {
                var (sin, cos) = MathF.SinCos(corner * 2 * MathF.PI / corners);
                Put(middle + new Vector3(sin * line[i].Radius, line[i].Height, cos * line[i].Radius), new(sin * slope.X, slope.Y, cos * slope.X));
                int d = Points.Count - 1, c = corner == 0 ? d + corners - 1 : d - 1;
                if (i > 0) Quad(part, c - corners, d - corners, c, d);
            }
        }
        return this;
    }

    public Skin Ball(Part part, Vector3 middle, float radius)
    {
        var line = new (float, float)[6];
        for (var i = 0; i < line.Length; i++) line[i] = (radius * MathF.Sin(i * MathF.PI / 5), -radius * MathF.Cos(i * MathF.PI / 5));
        return Turn(part, middle, 8, line);
    }

    /// <summary>A leaf or feather with a soft ridge on both faces, whose tip bends up (or down).</summary>
    public Skin Leaf(Part part, Vector3 root, Vector3 tip, float width, Vector3 up, float bend = -0.25f)
    {
        ReadOnlySpan<(float Along, float Width)> shape = [(0, 0.35f), (0.25f, 0.85f), (0.55f, 1), (0.82f, 0.8f), (1, 0.12f)];
        up = Vector3.Normalize(up);
        var side = Vector3.Normalize(Vector3.Cross(tip - root, up));
        for (var i = 0; i < shape.Length; i++)
        {
            var middle = Vector3.Lerp(root, tip, shape[i].Along) + up * (bend * width * MathF.Pow(shape[i].Along, 2));
            for (var corner = 0; corner < 4; corner++)
            {
                var way = corner % 2 == 0 ? side * (corner - 1) : up * (corner - 2);
                Put(middle - way * shape[i].Width * width * (corner % 2 == 0 ? 0.5f : 0.12f), corner % 2 == 0 ? Vector3.Normalize(-way + 0.8f * up) : -way);
                int d = Points.Count - 1, c = corner == 0 ? d + 3 : d - 1;
                if (i > 0) Quad(part, c - 4, d - 4, c, d);
            }
        }
        return this;
    }

    /// <summary>
    /// Adds a slice of a ball between two corners, like the peel of an orange: eyes and their lids.
    /// Each row has its angle above the line of sight, in degrees, and its distance from the middle.
    /// </summary>
    public Skin Peel(Part part, Bone bone, Vector3 middle, Vector3 sight, Vector3 up, params ReadOnlySpan<(float Angle, float Reach)> rows)
    {
        const int Columns = 8;
        var side = Vector3.Cross(up, sight);
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column <= Columns; column++)
            {
                var (sin, cos) = MathF.SinCos((column / (float)Columns - 0.5f) * 2.9f);
                var (rise, ahead) = MathF.SinCos(float.DegreesToRadians(rows[row].Angle));
                var direction = cos * (ahead * sight + rise * up) + sin * side;
                var corner = rows[0].Reach; // rows that stand out do so in the middle only
                Put(middle + direction * float.Lerp(corner, rows[row].Reach, cos), direction, bone);
                if (row == 0 || column == 0) continue;
                int d = Points.Count - 1, c = d - 1, b = d - Columns - 1, a = b - 1;
                Quad(part, a, b, c, d);
            }
        return this;
    }

    private void Put(Vector3 point, Vector3 normal, Bone bone = Bone.Root)
    {
        Points.Add(point);
        Normals.Add(normal);
        Open.Add(1);
        Weights.Add(Vertex.PackSkin((int)bone));
    }

    private void Quad(Part part, int a, int b, int c, int d)
    {
        Triangles.AddRange([a, b, c, c, b, d]);
        Parts.Add(part);
        Parts.Add(part);
    }
}
