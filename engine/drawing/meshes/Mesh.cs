using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A shape. All views that show the same mesh are drawn together.</summary>
public sealed class Mesh
{
    private Limbs? _limbs;
    private TriangleBoxes? _triangles; // of those whom somebody has asked
    private (Foot Kind, float Height)? _foot;

    public Mesh(Vertex[] vertices, ushort[] indices, string name = "")
    {
        Vertices = vertices;
        Indices = Shadow = PlainShadow = indices;
        Name = name;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref readonly var vertex in vertices.AsSpan())
        {
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
            Reach = MathF.Max(Reach, vertex.Position.Length());
        }
        if (vertices.Length > 0) (Low, High) = (low, high);
    }

    public string Name { get; }
    public Vertex[] Vertices { get; }
    public ushort[] Indices { get; }

    /// <summary>The triangles that do for its shadow.</summary>
    public ushort[] Shadow { get; set; }

    /// <summary>And those that do where the pixels of shadows are twice as large.</summary>
    public ushort[] PlainShadow { get; set; }

    /// <summary>Those that do from afar, always fewer, and by how many metres they lie off its surface.</summary>
    public (float Off, ushort[] Indices)[] Far { get; set; } = [];

    /// <summary>Vertices that nothing but <see cref="Far"/> needs. They are counted on from its own.</summary>
    public Vertex[] More { get; set; } = [];

    /// <summary>Its own, and those for afar.</summary>
    public Vertex[] AllVertices => More.Length == 0 ? Vertices : [.. Vertices, .. More];

    /// <summary>One of its own, or of those for afar.</summary>
    public ref readonly Vertex VertexAt(int index) => ref index < Vertices.Length ? ref Vertices[index] : ref More[index - Vertices.Length];

    /// <summary>Other shapes that it can take, two at most: how far each vertex moves for them. They are not stored with it.</summary>
    public Vector3[][] Shapes { get; init; } = [];

    /// <summary>The corners of its box.</summary>
    public Vector3 Low { get; }
    public Vector3 High { get; }

    /// <summary>How far it extends from its origin.</summary>
    public float Reach { get; }

    /// <summary>One mesh of several, each of them where its matrix puts it, and as simple from afar as they are.</summary>
    public static Mesh Combine(IReadOnlyCollection<(Mesh Mesh, Matrix4x4 Place)> parts, string name = "")
    {
        var own = parts.Sum(part => part.Mesh.Vertices.Length);
        var count = own + parts.Sum(part => part.Mesh.More.Length);
        var areSimpler = count <= ushort.MaxValue + 1;
        if (own > ushort.MaxValue + 1) throw new ArgumentException($"{own} vertices are too many for one mesh.");
        var steps = parts.SelectMany(static part => part.Mesh.Far).Select(static far => far.Off).Distinct().Order();
        return new([.. parts.SelectMany(part => Placed(part.Mesh.Vertices, part.Place))], Together(static (mesh, _) => mesh.Indices), name)
        {
            Shadow = Together(static (mesh, _) => mesh.Shadow),
            PlainShadow = Together(static (mesh, _) => mesh.PlainShadow),
            More = areSimpler ? [.. parts.SelectMany(part => Placed(part.Mesh.More, part.Place))] : [],
            Far = areSimpler ? [.. steps.Select(off => (off, Together((mesh, size) => mesh.From(off / size))))] : [],
        };

        ushort[] Together(Func<Mesh, float, ushort[]> choose)
        {
            var indices = new List<ushort>();
            var (first, firstMore) = (0, own);
            foreach (var (mesh, place) in parts)
            {
                var size = new Vector3(place.M11, place.M12, place.M13).Length();
                foreach (var index in choose(mesh, size))
                    indices.Add((ushort)(index < mesh.Vertices.Length ? first + index : firstMore + index - mesh.Vertices.Length));
                first += mesh.Vertices.Length;
                firstMore += mesh.More.Length;
            }
            return [.. indices];
        }

        static IEnumerable<Vertex> Placed(Vertex[] vertices, Matrix4x4 place) => vertices.Select(vertex =>
            vertex with { Position = Vector3.Transform(vertex.Position, place), Normal = Vertex.Turn(vertex.Normal, place) });
    }

    /// <summary>Its simplest triangles that lie no further off.</summary>
    private ushort[] From(float off)
    {
        var simplest = Indices;
        foreach (var far in Far)
            if (far.Off <= off) simplest = far.Indices;
        return simplest;
    }

    /// <summary>Whether a way from one point to another passes its surface.</summary>
    public bool Meets(Vector3 from, Vector3 to) =>
        PassesBox(from, to - from) && (_triangles ??= new(Vertices, Indices)).Meet(from, to - from);

    /// <summary>Whether that way leads through its box at all.</summary>
    internal bool PassesBox(Vector3 from, Vector3 way) => TriangleBoxes.Passes(Low, High, from, way);

    /// <summary>What stays of it when it is in the way, and up to which height. Finding out takes long, so it is kept with the mesh.</summary>
    public (Foot Kind, float Height) Foot => _foot ??= Walls.FootOf(this);

    /// <summary>How it lies around the bones that it follows.</summary>
    internal Limbs Limbs => _limbs ??= new(AllVertices);

    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        Write(writer, Vertices);
        Write(writer, More);
        Write(writer, Indices);
        Write(writer, Shadow);
        Write(writer, PlainShadow);
        writer.Write((byte)Foot.Kind);
        writer.Write(Foot.Height);
        writer.Write(Far.Length);
        foreach (var (off, indices) in Far)
        {
            writer.Write(off);
            Write(writer, indices);
        }
    }

    public static Mesh Read(BinaryReader reader)
    {
        var name = reader.ReadString();
        Vertex[] vertices = Read<Vertex>(reader), more = Read<Vertex>(reader);
        var mesh = new Mesh(vertices, Read<ushort>(reader), name)
        {
            More = more, Shadow = Read<ushort>(reader), PlainShadow = Read<ushort>(reader),
            _foot = ((Foot)reader.ReadByte(), reader.ReadSingle()), Far = new (float, ushort[])[reader.ReadInt32()],
        };
        for (var i = 0; i < mesh.Far.Length; i++) mesh.Far[i] = (reader.ReadSingle(), Read<ushort>(reader));
        return mesh;
    }

    private static void Write<T>(BinaryWriter writer, T[] all) where T : unmanaged
    {
        writer.Write(all.Length);
        writer.Write(MemoryMarshal.AsBytes(all.AsSpan()));
    }

    private static T[] Read<T>(BinaryReader reader) where T : unmanaged
    {
        var all = new T[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(all.AsSpan()));
        return all;
    }

    public override string ToString() => Name;
}
