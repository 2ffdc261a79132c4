using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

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

    /// <summary>The bytes before its first index.</summary>
    public nint Offset => FirstIndex * sizeof(ushort);

    /// <summary>The store has been cleared since.</summary>
    public bool IsGivenUp { get; set; }

    /// <summary>Tells the bound array how to read the bound buffer.</summary>
    public static void DescribeVertices(Graphics graphics)
    {
        graphics.Attribute(0, 3, VertexAttribPointerType.Float, false, sizeof(Vertex), 0);
        graphics.Attribute(1, 4, VertexAttribPointerType.Byte, true, sizeof(Vertex), 12);
        graphics.Attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, sizeof(Vertex), 16);
        graphics.Attribute(3, 4, VertexAttribPointerType.UnsignedByte, false, sizeof(Vertex), 20);
        graphics.Attribute(4, 2, VertexAttribPointerType.UnsignedShort, true, sizeof(Vertex), 24);
    }
}
