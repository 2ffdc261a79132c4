/*
 * Appends boxes, beams, turned bodies, plates and tent slices to the vertex and index lists that
 * the builder's parts share. Each shape reads the vertex count before its first corner, because
 * its indices are offsets from there. Block and Beam only work out a place and a rotation for
 * Cuboid, Bead moves a Turn with Put, and Wedge is made of single Triangles. Corners run
 * counterclockwise as seen from outside, in agreement with the normals, so a new shape must keep
 * that order.
 */
namespace Content.Art.Shapes;

/// <summary>The words that the recipes of the kit are written in. Metres and degrees; what has a height stands on its y.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>A box. Small parts that nobody sees from near need no <paramref name="round"/> edges: 12 triangles instead of 44.</summary>
    public MeshBuilder Block(double width, double height, double depth, uint color, double x = 0, double y = 0, double z = 0,
        double yaw = 0, double pitch = 0, double roll = 0, double round = 0.05)
        => Cuboid(Point(x, y + height / 2, z), Point(width, height, depth), round, color, Turned(yaw, pitch, roll));

    /// <summary>A straight piece of wood from one point to another; <paramref name="height"/> is its thickness seen from the side.</summary>
    public MeshBuilder Beam(double x1, double y1, double z1, double x2, double y2, double z2, uint color,
        double width = 0.14, double height = 0, double round = 0.04)
    {
        Vector3 a = Point(x1, y1, z1), b = Point(x2, y2, z2), along = Vector3.Normalize(b - a);
        // A nearly upright beam is almost parallel to the y axis, so their cross product would
        // shrink toward zero and give no usable direction; the x axis stands in.
        var side = MathF.Abs(along.Y) > 0.999f ? Vector3.UnitX : Vector3.Normalize(Vector3.Cross(Vector3.UnitY, along));
        var up = Vector3.Cross(along, side);
        // Vectors are multiplied from the left, so the rows say where the box's own x, y and z go:
        // width to the side, height up, length along the beam.
        var turn = new Matrix4x4(side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, along.X, along.Y, along.Z, 0, 0, 0, 0, 1);
        if (height == 0) height = width;
        return Cuboid((a + b) / 2, Point(width, height, Vector3.Distance(a, b)), round, color, turn);
    }

    private MeshBuilder Cuboid(Vector3 centre, Vector3 size, double round, uint color, Matrix4x4 turn)
    {
        // The rounding stays just under half the thinnest side, so that opposite edges can't meet:
        // a board 0.05 thick gets at most 0.024.
        if (round > 0) return Box(centre, size, (float)Math.Min(round, 0.48 * Math.Min(size.X, Math.Min(size.Y, size.Z))), color, turn);
        for (var side = 0; side < 6; side++)
        {
            Vector3 normal = default, u = default, v = default;
            // Sides come in pairs per axis, the negative one first. v changes sign with the
            // normal, so u cross v equals the normal and the winding holds: side 5 faces +z with u
            // = +x and v = +y, side 4 faces -z with v = -y.
            normal[side / 2] = side % 2 * 2 - 1;
            u[(side / 2 + 1) % 3] = 1;
            v[(side / 2 + 2) % 3] = side % 2 * 2 - 1;
            var first = _vertices.Count;
            foreach (var corner in (ReadOnlySpan<Vector3>)[normal - u - v, normal + u - v, normal + u + v, normal - u + v])
                Corner(Vector3.Transform(corner * size / 2, turn) + centre, Vector3.TransformNormal(normal, turn), color, 0);
            Indices(first, first + 1, first + 2, first, first + 2, first + 3);
        }
        return this;
    }

    /// <summary>A small ball of 42 triangles, for berries, blossoms and knobs.</summary>
    public MeshBuilder Bead(double x, double y, double z, double radius, uint color)
        => Put(ball => ball.Turn(color, 7, radius * 0.4, (0, -radius), (radius * 0.95, -radius * 0.45), (radius * 0.95, radius * 0.45), (0, radius)), x, y, z);

    /// <summary>What a lathe makes: the profile turned about the y axis, its corners softened by <paramref name="round"/>.</summary>
    public MeshBuilder Turn(uint color, int sides, double round, params ReadOnlySpan<(double Radius, double Y)> profile)
    {
        // Inner profile points give two entries, one for each adjoining piece with its own normal,
        // and the ends give one: four points make six entries. Even without rounding the pair
        // stays, which keeps the edge sharp in the light.
        List<(Vector2 Point, Vector2 Normal)> line = [];
        for (var i = 0; i < profile.Length; i++)
        {
            Vector2 here = At(profile, i), before = here - At(profile, Math.Max(i - 1, 0)), after = At(profile, Math.Min(i + 1, profile.Length - 1)) - here;
            if (i > 0) line.Add((here - Cut(before, i < profile.Length - 1), Normal(before)));
            if (i < profile.Length - 1) line.Add((here + Cut(after, i > 0), Normal(after)));
        }
        var start = _vertices.Count;
        // The first column is repeated at the full turn, since the index loop below reaches for
        // the next column without wrapping around.
        for (var side = 0; side <= sides; side++)
        {
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * side / sides);
            foreach (var (p, n) in line) Corner(new(p.X * sin, p.Y, p.X * cos), new(n.X * sin, n.Y, n.X * cos), color, 0);
        }
        for (var side = 0; side < sides; side++)
            for (var i = 0; i < line.Count - 1; i++)
            {
                int a = start + side * line.Count + i, b = a + line.Count;
                // On the axis all columns meet in one point, so the triangle with two corners
                // there would have no area and is left out.
                if (line[i].Point.X > 0) Indices(a, b, a + 1);
                if (line[i + 1].Point.X > 0) Indices(b, b + 1, a + 1);
            }
        return this;

        static Vector2 At(ReadOnlySpan<(double Radius, double Y)> profile, int i) => new((float)profile[i].Radius, (float)profile[i].Y);
        // This points away from the axis only if the outer profile runs upward: along (0, 1) gives
        // (1, 0).
        static Vector2 Normal(Vector2 along) => Vector2.Normalize(new(along.Y, -along.X));
        // At most half of a piece is cut from either end, so two cuts never cross.
        Vector2 Cut(Vector2 along, bool corner) => corner ? Vector2.Normalize(along) * MathF.Min((float)round, along.Length() * 0.5f) : default;
    }

    /// <summary>A flat shape of some thickness with soft edges. The outline runs clockwise in x and y as seen from the front (+z).</summary>
    public MeshBuilder Plate(uint color, double thickness, double round, params ReadOnlySpan<(double X, double Y)> outline)
    {
        int start = _vertices.Count, n = outline.Length;
        var middle = Vector2.Zero;
        // Both faces are fans around this average of the corners, so it must see the whole
        // outline.
        foreach (var (x, y) in outline) middle += new Vector2((float)x, (float)y) / n;
        var half = (float)thickness / 2;
        for (var i = 0; i < n; i++)
        {
            Vector2 here = At(outline, i), before = Vector2.Normalize(here - At(outline, i + n - 1)), after = Vector2.Normalize(At(outline, i + 1) - here);
            var outward = Vector2.Normalize(new Vector2(-before.Y - after.Y, before.X + after.X));
            // Dividing by the cosine keeps the inner line the rounding away from both edges: a
            // right angle moves in by 1.41 times as much. The floor of 0.4 limits sharp corners to
            // 2.5 times.
            var inset = here - outward * (float)round / MathF.Max(0.4f, Vector2.Dot(outward, new(-after.Y, after.X)));
            Corner(new(inset, half), Vector3.UnitZ, color, 0);
            Corner(new(here, half - (float)round), new(outward, 0), color, 0);
            Corner(new(here, (float)round - half), new(outward, 0), color, 0);
            Corner(new(inset, -half), -Vector3.UnitZ, color, 0);
        }
        Corner(new(middle, half), Vector3.UnitZ, color, 0);
        Corner(new(middle, -half), -Vector3.UnitZ, color, 0);
        for (var i = 0; i < n; i++)
        {
            int a = start + 4 * i, b = start + 4 * ((i + 1) % n);
            for (var row = 0; row < 3; row++) Indices(a + row, b + row, a + row + 1, b + row, b + row + 1, a + row + 1);
            Indices(start + 4 * n, b, a, start + 4 * n + 1, a + 3, b + 3);
        }
        return this;

        static Vector2 At(ReadOnlySpan<(double X, double Y)> outline, int i)
        {
            var (x, y) = outline[i % outline.Length];
            return new((float)x, (float)y);
        }
    }

    /// <summary>A slice of a round tent roof with a hem, <paramref name="wide"/> degrees of it.</summary>
    public MeshBuilder Wedge(uint color, double radius, double low, double high, double first, double wide)
    {
        Vector3 At(double angle, double reach, double y) => Point(radius * reach * Math.Sin(angle * Degree), y, radius * reach * Math.Cos(angle * Degree));
        for (var side = 0; side < 2; side++)
        {
            // The knee at half the radius sits at 62 percent of the height, above the straight
            // line, so the roof bulges a little: from 2 to 3 metres it lies at 2.62.
            double a = first + side * wide / 2, b = a + wide / 2, middle = low + (high - low) * 0.62;
            Triangle(At(a, 0.5, middle), At(b, 0.5, middle), Point(0, high, 0), color);
            Four(At(a, 1, low), At(b, 1, low), At(b, 0.5, middle), At(a, 0.5, middle));
            Four(At(a, 0.98, low - 0.16), At(b, 0.98, low - 0.16), At(b, 1, low), At(a, 1, low));
        }
        return this;

        void Four(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
        {
            Triangle(a, b, c, color);
            Triangle(a, c, d, color);
        }
    }

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, uint color)
    {
        var normal = Vector3.Normalize(Vector3.Cross(b - a, c - a));
        // The indices come first, while the count still names the first of the three new corners.
        Indices(_vertices.Count, _vertices.Count + 1, _vertices.Count + 2);
        foreach (var corner in (ReadOnlySpan<Vector3>)[a, b, c]) Corner(corner, normal, color, 0);
    }
}
