using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Where the vertices of one or many meshes lie on the card, and the array by which the main context reads them.</summary>
internal sealed class VertexSource(uint array)
{
    private const uint FirstShape = 5, MostShapes = 2; // the attributes of a mesh without other shapes stay 0 there

    private static readonly int Position = At(nameof(Vertex.Position)), Normal = At(nameof(Vertex.Normal)), Color = At(nameof(Vertex.Color));
    private static readonly int Skin = At(nameof(Vertex.Skin)), Sheet = At(nameof(Vertex.Sheet));

    public uint Array => array;

    public uint Vertices { get; set; }
    public uint Indices { get; set; }
    public uint[] Shapes { get; init; } = [];

    /// <summary>Tells the bound array how to read them, whatever it has read before.</summary>
    public unsafe void Describe(Graphics graphics)
    {
        var gl = graphics.Gl;
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, Indices);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, Vertices);
        graphics.Attribute(0, 3, VertexAttribPointerType.Float, false, sizeof(Vertex), Position);
        graphics.Attribute(1, 4, VertexAttribPointerType.Byte, true, sizeof(Vertex), Normal);
        graphics.Attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, sizeof(Vertex), Color);
        graphics.Attribute(3, 4, VertexAttribPointerType.UnsignedByte, false, sizeof(Vertex), Skin);
        graphics.Attribute(4, 2, VertexAttribPointerType.UnsignedShort, true, sizeof(Vertex), Sheet);
        for (var i = 0u; i < MostShapes; i++)
        {
            if (i >= Shapes.Length)
            {
                gl.DisableVertexAttribArray(FirstShape + i);
                continue;
            }
            gl.BindBuffer(BufferTargetARB.ArrayBuffer, Shapes[i]);
            graphics.Attribute(FirstShape + i, 3, VertexAttribPointerType.Float, false, sizeof(Vector3), 0);
        }
    }

    private static int At(string field) => (int)Marshal.OffsetOf<Vertex>(field);
}
