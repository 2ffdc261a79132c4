/*
 * Checks that Simpler cuts a mesh down without harming what the eye notices: outline, colours,
 * picture, small details and layers that lie close together. Each test builds a mesh whose right
 * answer is plain arithmetic, sends it through Simple, and measures the result by area, edge
 * length or distance. Most measurements go with a limit on the number of indices, so that handing
 * the mesh back unchanged would fail too. Area looks straight down and therefore suits the cloths,
 * the rug and the eye, which face up.
 */
using Content.Art.Shapes;

public class SimplerTests
{
    private const int Side = 20;

    /// <summary>A cloth of many squares, red and blue, over a ridge.</summary>
    [Fact]
    public void A_simpler_mesh_keeps_its_shape_its_ends_and_its_colours()
    {
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        for (var z = 0; z < Side; z++)
            for (var x = 0; x < Side; x++)
            {
                // Every square brings four vertices of its own, so neighbours meet in position but
                // share no index. The simplifier has to find out by itself that they belong
                // together.
                foreach (var (dx, dz) in ((int, int)[])[(0, 0), (0, 1), (1, 1), (1, 0)])
                    vertices.Add(new() { Position = At(x + dx, z + dz), Normal = Vertex.Pack(Vector3.UnitY), Color = x < Side / 2 ? 0xFFu : 0xFF0000u });
                // The square's four vertices were just added, so Count - 4 is the index of its
                // first.
                foreach (var corner in (int[])[0, 1, 2, 0, 2, 3]) indices.Add((ushort)(vertices.Count - 4 + corner));
            }
        var mesh = new Mesh([.. vertices], [.. indices]);
        var simple = Simple(mesh, 0.01f, 0.15f);
        // 400 squares make 800 triangles or 2400 indices, of which at most 240 may stay. The lower
        // bound of 1 rules out an empty mesh, for which a loop over triangles would prove nothing.
        Assert.InRange(simple.Indices.Length, 1, mesh.Indices.Length / 10);
        // Each colour covers 10 by 20, an area of 200 from above, so a border or an outer edge
        // that shifts by a hundredth of a unit along its 20 units already shows.
        foreach (var color in (uint[])[0xFF, 0xFF0000]) Assert.Equal(Area(mesh, color), Area(simple, color), 0.1f);

        // The height is 3 at z = 10 and falls evenly to 0 at z = 0 and z = 20, so both slopes are
        // flat and only the ridge needs corners.
        static Vector3 At(int x, int z) => new(x, 3 - MathF.Abs(z - Side / 2) * 0.3f, z);
    }

    /// <summary>Two halves of a cloth lie apart on the picture that it wears, each laid out evenly.</summary>
    [Fact]
    public void A_simpler_mesh_wears_its_picture_as_before()
    {
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var half in (int[])[0, 1])
        {
            var first = vertices.Count;
            for (var z = 0; z <= Side; z++)
                for (var x = 0; x <= Side; x++)
                {
                    // One unit of cloth is 0.01 of the picture. The first half wears 0 to 0.20
                    // across and the second 0.25 to 0.45, upside down. At x = 20 both have
                    // vertices in the same places with different picture coordinates, which must
                    // not be merged into one.
                    var sheet = new Vector2(x + half * (Side + 5), half == 0 ? z : Side - z) / 100;
                    vertices.Add(new() { Position = new(x + half * Side, 0, z), Normal = Vertex.Pack(Vector3.UnitY), Sheet = Vertex.Pack(sheet) });
                }
            // Within a half the squares share vertices. A row holds Side + 1 = 21 of them, so
            // adding 21 to an index leads to the same x in the next row.
            for (var z = 0; z < Side; z++)
                for (var x = 0; x < Side; x++)
                    foreach (var corner in (int[])[0, Side + 1, Side + 2, 0, Side + 2, 1]) indices.Add((ushort)(first + z * (Side + 1) + x + corner));
        }
        var mesh = new Mesh([.. vertices], [.. indices]);
        var simple = Simple(mesh, 0.01f, 0.15f);
        Assert.InRange(simple.Indices.Length, 1, mesh.Indices.Length / 10);
        foreach (var triangle in simple.Indices.Chunk(3))
        {
            Vertex a = simple.Vertices[triangle[0]], b = simple.Vertices[triangle[1]], c = simple.Vertices[triangle[2]];
            // Cloth and picture have the same scale, so an edge must be as long on one as on the
            // other. A corner that moved without its picture coordinate, or a triangle reaching
            // across the gap between the halves, breaks this.
            Assert.Equal(Vector3.Distance(a.Position, b.Position), Apart(a.Sheet, b.Sheet), 0.1f);
            Assert.Equal(Vector3.Distance(b.Position, c.Position), Apart(b.Sheet, c.Sheet), 0.1f);
        }

        // Each coordinate fills 16 bits, with 65535 for 1, and the factor 100 undoes the division
        // made when the sheet was laid out. The halves are subtracted as int, so a negative
        // difference does not wrap.
        static float Apart(uint a, uint b) => 100 * new Vector2((ushort)a - (ushort)b, (ushort)(a >> 16) - (ushort)(b >> 16)).Length() / 65535;
    }

    /// <summary>Where many patches of a picture meet, like on a horse's coat, no corner has a neighbour on all of them.</summary>
    [Fact]
    public void Seams_of_a_picture_hold_nothing_up_and_show_nothing_of_another_patch()
    {
        // Patches are one unit wide and start two units apart, so there is an unused strip of one
        // unit between them on the picture, while their squares touch on the cloth.
        const float Apart = 2;
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        for (var square = 0; square < Side * Side; square++)
        {
            Vector2 corner = new(square % Side, square / Side);
            foreach (var way in (Vector2[])[new(0, 0), new(0, 1), new(1, 1), new(1, 0)])
            {
                var (at, sheet) = (corner + way, (corner * Apart + way) / 100);
                vertices.Add(new() { Position = new(at.X, 0, at.Y), Normal = Vertex.Pack(Vector3.UnitY), Sheet = Vertex.Pack(sheet) });
            }
            foreach (var next in (int[])[0, 1, 2, 0, 2, 3]) indices.Add((ushort)(vertices.Count - 4 + next));
        }
        var mesh = new Mesh([.. vertices], [.. indices]);
        var simple = Simple(mesh, Apart, 0.15f);
        // At most 200 of the 800 triangles may stay. That is fewer than the 400 squares, so many
        // patches have to vanish and leave their place to others.
        Assert.InRange(simple.Indices.Length, 1, mesh.Indices.Length / 4);
        Assert.All(simple.Indices.Chunk(3), triangle => Assert.Single(triangle.Select(one => PatchOf(simple.Vertices[one].Sheet)).Distinct()));

        // The 0.1 keeps a start that packing rounded down in its own patch: 1.999 becomes 2.099,
        // and halved it gives 1. The far edge of that patch, 3, becomes 3.1 and still gives 1.
        static (int, int) PatchOf(uint sheet) => ((int)(((ushort)sheet * 100 / 65535f + 0.1f) / Apart), (int)(((sheet >> 16) * 100 / 65535f + 0.1f) / Apart));
    }

    /// <summary>It is no thicker than paint, so all of it lies within what a surface may be off.</summary>
    [Fact]
    public void An_eye_stays_round_on_a_simpler_face()
    {
        const int Corners = 12;
        const uint Dark = 0x202020, OnBone = 0xFF0001;
        // The centre is put in front as vertex 0, so the rim has the indices 1 to 12. The radius
        // of 0.03 is below the 0.05 that is passed as allowance.
        var eye = Enumerable.Range(0, Corners).Select(static i => i * MathF.Tau / Corners)
            .Select(static angle => new Vector3(0.03f * MathF.Cos(angle), 0, 0.03f * MathF.Sin(angle))).Prepend(Vector3.Zero)
            .Select(static at => new Vertex { Position = at, Normal = Vertex.Pack(Vector3.UnitY), Color = Dark, Skin = OnBone }).ToArray();
        // The remainder closes the fan: for i = 11 the last corner is 12 % 12 + 1 = 1.
        var indices = Enumerable.Range(0, Corners).SelectMany(static i => (ushort[])[0, (ushort)(i + 1), (ushort)((i + 1) % Corners + 1)]);
        var mesh = new Mesh(eye, [.. indices]);
        var simple = Simple(mesh, 0.05f, 0.3f);
        // Twelve corners at radius 0.03 enclose 0.0027, so the tolerance is under four percent and
        // the loss of a single rim corner would show.
        Assert.Equal(Area(mesh, Dark), Area(simple, Dark), 1e-4f);
    }

    /// <summary>A flat cloth in one piece: no corner leaves its plane, wherever it moves.</summary>
    [Fact]
    public void The_rings_of_a_round_rug_stay_round()
    {
        const int Corners = 24;
        const uint Red = 0x0000FF, Cream = 0xDDEEFF;
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        // Neighbouring rings both have vertices at 0.5 and at 0.8, each in its own colour. The
        // innermost starts at radius 0, where its 24 inner vertices coincide and half of its
        // triangles have no area.
        foreach (var (from, to, color) in ((float, float, uint)[])[(0, 0.5f, Red), (0.5f, 0.8f, Cream), (0.8f, 1, Red)])
        {
            var first = vertices.Count;
            for (var i = 0; i < 2 * Corners; i++)
            {
                // Whole-number division gives vertices 2k and 2k + 1 the same angle: the even one
                // lies on the inner edge, the odd one on the outer.
                var (sin, cos) = MathF.SinCos(i / 2 * MathF.Tau / Corners);
                vertices.Add(new() { Position = (i % 2 == 0 ? from : to) * new Vector3(sin, 0, cos), Normal = Vertex.Pack(Vector3.UnitY), Color = color });
            }
            // The remainder joins the last pair of vertices to the first, without leaving this
            // ring's own 48.
            for (var i = 0; i < 2 * Corners; i += 2)
                foreach (var corner in (int[])[i, i + 1, i + 3, i, i + 3, i + 2]) indices.Add((ushort)(first + corner % (2 * Corners)));
        }
        var mesh = new Mesh([.. vertices], [.. indices]);
        var simple = Simple(mesh, 0.05f, 0.12f);
        // Compared as a ratio because the colours differ in size: by squared radii red has 0.25 +
        // 0.36 = 0.61 of the circle and cream 0.39.
        foreach (var color in (uint[])[Red, Cream]) Assert.Equal(1, Area(simple, color) / Area(mesh, color), 0.1f);
    }

    /// <summary>A red band around a cup, thinner than the cup's own surface may be off: a part of it, or a thing of its own like a horse's strap.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_lies_upon_something_does_not_sink_into_it(bool isWorn)
    {
        const int Sides = 12;
        const uint Red = 0xFF, Cream = 0xDDEEFF;
        // The band stands out by 0.008, while Simple is allowed 0.03 below.
        const float Cup = 0.1f, Band = 0.108f;
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        Mesh? cup = null;
        foreach (var (radius, height, color) in ((float, float, uint)[])[(Cup, 0.2f, Cream), (Band, 0.05f, Red)])
        {
            // The cup comes first in the list, so by the time red is reached the lists hold just
            // the cup. The mesh takes copies, so clearing them leaves it whole, and the band then
            // starts again from index 0.
            if (isWorn && color == Red)
            {
                cup = new([.. vertices], [.. indices]);
                vertices.Clear();
                indices.Clear();
            }
            var first = vertices.Count;
            for (var i = 0; i < 2 * Sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i / 2 * MathF.Tau / Sides);
                Vector3 outward = new(sin, 0, cos);
                vertices.Add(new() { Position = radius * outward + i % 2 * height * Vector3.UnitY, Normal = Vertex.Pack(outward), Color = color });
            }
            for (var i = 0; i < 2 * Sides; i += 2)
                foreach (var corner in (int[])[i, i + 2, i + 3, i, i + 3, i + 1]) indices.Add((ushort)(first + corner % (2 * Sides)));
        }
        var simple = Simple(new([.. vertices], [.. indices]), 0.03f, 0.3f, cup);
        var band = simple.Indices.Chunk(3).Where(triangle => simple.Vertices[triangle[0]].Color == Red).ToList();
        Assert.NotEmpty(band);
        // The middle of a flat side is nearer to the axis than its corners. With all 12 sides a
        // triangle's middle is about 0.105 out; with only 6 it would be 0.095 and inside the cup.
        Assert.All(band, triangle => Assert.True(DistanceFromAxis(triangle) > Cup));
        if (!isWorn) Assert.True(simple.Indices.Length < indices.Count); // the cup itself may be simpler

        float DistanceFromAxis(ushort[] triangle)
        {
            var middle = triangle.Aggregate(Vector3.Zero, (sum, corner) => sum + simple.Vertices[corner].Position) / 3;
            return new Vector2(middle.X, middle.Z).Length();
        }
    }

    /// <summary>A part between strong posts, which have surface to spare.</summary>
    [Theory]
    [InlineData("rail", 2, 0.08, 0.08, true)]
    [InlineData("horseshoe", 0.2, 0.2, 0.03, true)]
    [InlineData("nail", 0.03, 0.03, 0.03, false)]
    [InlineData("leaf", 0.2, 0.2, 0.03, false)]
    public void Each_part_of_a_simpler_mesh_keeps_its_surface_unless_it_is_tiny_or_a_leaf(string part, double width, double height, double depth, bool keeps)
    {
        const uint Red = 0xFF, Brown = 0x224466;
        var posts = new MeshBuilder().Block(0.4, 2, 0.4, Brown, x: -1.5).Block(0.4, 2, 0.4, Brown, x: 1.5);
        // Horseshoe and leaf have the same size, so only Sway and the name given to Build tell
        // them apart.
        var builder = posts.Block(width, height, depth, Red, y: 1, round: 0.01);
        if (part == "leaf") builder.Sway();
        var mesh = builder.Build(part);
        // Works both ways: nail and leaf must lose more than a quarter of their surface, or the
        // test fails.
        Assert.Equal(keeps, SurfaceOf(Simple(mesh, 0.06f, 0.12f)) >= 0.75f * SurfaceOf(mesh));

        // The length of the cross product is twice the area, which cancels out as both sides of
        // the comparison use it.
        static float SurfaceOf(Mesh mesh) => mesh.Indices.Chunk(3).Where(triangle => mesh.Vertices[triangle[0]].Color == Red).Sum(triangle =>
        {
            var a = mesh.Vertices[triangle[0]].Position;
            return Vector3.Cross(mesh.Vertices[triangle[1]].Position - a, mesh.Vertices[triangle[2]].Position - a).Length();
        });
    }

    /// <summary>
    /// Takes only the first step that Steps yields. The vertex list is handed over as a copy and
    /// read again after First has run, so the new mesh has the vertices as that step left them.
    /// Mind the order: off comes before unlike here but after it in Steps, and as both are floats a
    /// mix-up would compile.
    /// </summary>
    private static Mesh Simple(Mesh mesh, float off, float unlike, Mesh? under = null)
    {
        List<Vertex> vertices = [.. mesh.Vertices];
        var indices = Simpler.Steps(mesh, vertices, under, wide: 1, unlike, off).First();
        return new([.. vertices], indices);
    }

    /// <summary>Seen from above; what is folded over counts against it.</summary>
    private static float Area(Mesh mesh, uint color)
    {
        // Half the cross product's Y is the triangle's area from above, with a sign that depends
        // on its winding. Taking the absolute value only of the sum lets folded parts cancel. A
        // triangle with corners of different colours counts for none.
        var area = 0f;
        foreach (var triangle in mesh.Indices.Chunk(3))
        {
            Vector3 a = mesh.Vertices[triangle[0]].Position, b = mesh.Vertices[triangle[1]].Position, c = mesh.Vertices[triangle[2]].Position;
            if (triangle.All(corner => mesh.Vertices[corner].Color == color)) area += Vector3.Cross(b - a, c - a).Y / 2;
        }
        return MathF.Abs(area);
    }
}
