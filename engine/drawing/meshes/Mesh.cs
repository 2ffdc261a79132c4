using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A shape. All views that show the same mesh are drawn in one call.</summary>
public sealed class Mesh
{
    public Mesh(Vertex[] vertices, ushort[] indices, string name = "")
    {
        (Vertices, Indices, Name) = (vertices, indices, name);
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

    /// <summary>The corners of its box.</summary>
    public Vector3 Low { get; }
    public Vector3 High { get; }

    /// <summary>How far it extends from its origin.</summary>
    public float Reach { get; }

    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Vertices.Length);
        writer.Write(MemoryMarshal.AsBytes(Vertices.AsSpan()));
        writer.Write(Indices.Length);
        writer.Write(MemoryMarshal.AsBytes(Indices.AsSpan()));
    }

    public static Mesh Read(BinaryReader reader)
    {
        var name = reader.ReadString();
        var vertices = new Vertex[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(vertices.AsSpan()));
        var indices = new ushort[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(indices.AsSpan()));
        return new(vertices, indices, name);
    }

    public override string ToString() => Name;
}
