using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Some of a mesh's triangles: how many indices, and the bytes before the first.</summary>
internal readonly record struct Stretch(uint Length, nint Offset);

internal enum Surface { Whole, Dry, Water }

/// <summary>A mesh on the graphics card: in buffers of its own, or somewhere in the <see cref="MeshStore"/>.</summary>
internal sealed unsafe class Model(uint array, uint count)
{
    private const uint FirstShape = 5; // the attributes of a mesh without other shapes stay 0 there

    private readonly List<Handle> _own = [];

    public Model(Graphics graphics, Mesh mesh) : this(graphics.Gl.GenVertexArray(), (uint)mesh.Indices.Length)
    {
        _own.Add(new(graphics, Array, Graphics.DeleteArray));
        graphics.Gl.BindVertexArray(Array);
        Own(graphics.Buffer<Vertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices));
        DescribeVertices(graphics);
        for (var i = 0; i < mesh.Shapes.Length; i++)
        {
            Own(graphics.Buffer<Vector3>(BufferTargetARB.ArrayBuffer, mesh.Shapes[i]));
            graphics.Attribute(FirstShape + (uint)i, 3, VertexAttribPointerType.Float, false, sizeof(Vector3), 0);
        }
        Own(graphics.Buffer<ushort>(BufferTargetARB.ElementArrayBuffer, mesh.Indices));

        void Own(uint buffer) => _own.Add(new(graphics, buffer, Graphics.DeleteBuffer));
    }

    public uint Array => array;

    /// <summary>How many indices there are.</summary>
    public uint Count => count;

    /// <summary>Its number in the store; below zero if it lies by itself.</summary>
    public int Number { get; init; } = -1;

    public int FirstVertex { get; init; }
    public int FirstIndex { get; init; }

    /// <summary>How many of its indices, the last ones, are those of water. None in a model that lies by itself.</summary>
    public uint Water { get; init; }

    /// <summary>The store has been cleared since.</summary>
    public bool IsGivenUp { get; set; }

    public Stretch Part(Surface surface) => surface switch
    {
        Surface.Whole => new(count, FirstIndex * sizeof(ushort)),
        Surface.Dry => new(count - Water, FirstIndex * sizeof(ushort)),
        _ => new(Water, (FirstIndex + (int)(count - Water)) * sizeof(ushort)),
    };

    /// <summary>The indices of a thing without bones, in such an order that what flows can be drawn by itself.</summary>
    public static ushort[] WaterLast(Mesh mesh, out uint water)
    {
        water = 0;
        if (!System.Array.Exists(mesh.Vertices, static vertex => vertex.Finish == Finish.Flowing)) return mesh.Indices;
        List<ushort> dry = [], flowing = [];
        foreach (var triangle in mesh.Indices.Chunk(3)) (mesh.Vertices[triangle[0]].Finish == Finish.Flowing ? flowing : dry).AddRange(triangle);
        water = (uint)flowing.Count;
        return [.. dry, .. flowing];
    }

    /// <summary>Tells the bound array how to read the bound buffer.</summary>
    public static void DescribeVertices(Graphics graphics)
    {
        Describe(0, nameof(Vertex.Position), 3, VertexAttribPointerType.Float, isShare: false);
        Describe(1, nameof(Vertex.Normal), 4, VertexAttribPointerType.Byte, isShare: true);
        Describe(2, nameof(Vertex.Color), 4, VertexAttribPointerType.UnsignedByte, isShare: true);
        Describe(3, nameof(Vertex.Skin), 4, VertexAttribPointerType.UnsignedByte, isShare: false);
        Describe(4, nameof(Vertex.Sheet), 2, VertexAttribPointerType.UnsignedShort, isShare: true);

        void Describe(uint location, string field, int parts, VertexAttribPointerType type, bool isShare) =>
            graphics.Attribute(location, parts, type, isShare, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(field));
    }
}
