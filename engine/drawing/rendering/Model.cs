using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh on the graphics card.</summary>
internal sealed unsafe class Model
{
    private const uint FirstShape = 5; // the attributes of a mesh without other shapes stay 0 there

    private readonly Handle _array, _vertices, _indices;
    private readonly Handle[] _shapes;

    public Model(Graphics graphics, Mesh mesh)
    {
        var gl = graphics.Gl;
        _array = new(graphics, gl.GenVertexArray(), Graphics.DeleteArray);
        gl.BindVertexArray(_array.Id);
        _vertices = new(graphics, graphics.Buffer<Vertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices), Graphics.DeleteBuffer);
        graphics.Attribute(0, 3, VertexAttribPointerType.Float, false, sizeof(Vertex), 0);
        graphics.Attribute(1, 4, VertexAttribPointerType.Byte, true, sizeof(Vertex), 12);
        graphics.Attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, sizeof(Vertex), 16);
        graphics.Attribute(3, 4, VertexAttribPointerType.UnsignedByte, false, sizeof(Vertex), 20);
        graphics.Attribute(4, 2, VertexAttribPointerType.UnsignedShort, true, sizeof(Vertex), 24);
        _shapes = new Handle[mesh.Shapes.Length];
        for (var i = 0; i < _shapes.Length; i++)
        {
            _shapes[i] = new(graphics, graphics.Buffer<Vector3>(BufferTargetARB.ArrayBuffer, mesh.Shapes[i]), Graphics.DeleteBuffer);
            graphics.Attribute(FirstShape + (uint)i, 3, VertexAttribPointerType.Float, false, sizeof(Vector3), 0);
        }
        _indices = new(graphics, graphics.Buffer<ushort>(BufferTargetARB.ElementArrayBuffer, mesh.Indices), Graphics.DeleteBuffer);
        Count = (uint)mesh.Indices.Length;
    }

    public uint Array => _array.Id;

    /// <summary>How many indices there are.</summary>
    public uint Count { get; }
}
