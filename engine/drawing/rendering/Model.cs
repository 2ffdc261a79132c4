using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Some of a mesh's triangles: how many indices, and the bytes before the first.</summary>
internal readonly record struct Stretch(uint Length, nint Offset);

internal enum Surface { Whole, Dry, Water }

/// <summary>All triangles of a mesh, or simpler ones in their place.</summary>
/// <param name="First">Where its indices begin.</param>
/// <param name="Water">How many of them, the last ones, are those of water.</param>
/// <param name="Patches">Where they lie on the mesh.</param>
internal readonly record struct Facets(int First, uint Count, uint Water, Patches Patches)
{
    /// <summary>Some of these triangles, by their indices counted from the first one.</summary>
    public Facets Cut(int from, int to) =>
        this with { First = First + from, Count = (uint)(to - from), Water = (uint)Math.Max(0, to - Math.Max(from, (int)(Count - Water))) };

    public Stretch Part(Surface surface) => surface switch
    {
        Surface.Whole => new(Count, First * sizeof(ushort)),
        Surface.Dry => new(Count - Water, First * sizeof(ushort)),
        _ => new(Water, (First + (int)(Count - Water)) * sizeof(ushort)),
    };
}

/// <summary>A mesh on the graphics card: in buffers of its own, or somewhere in the <see cref="MeshStore"/>.</summary>
internal sealed class Model(Mesh mesh, VertexSource source)
{
    private readonly List<Handle> _own = [];

    public Model(Graphics graphics, Mesh mesh) : this(mesh, new(graphics.Gl.GenVertexArray()) { Shapes = new uint[mesh.Shapes.Length] })
    {
        _own.Add(new(graphics, Source.Array, Graphics.DeleteArray));
        graphics.Gl.BindVertexArray(Source.Array);
        Source.Vertices = Own(graphics.Buffer<Vertex>(BufferTargetARB.ArrayBuffer, mesh.AllVertices));
        for (var i = 0; i < mesh.Shapes.Length; i++) Source.Shapes[i] = Own(graphics.Buffer<Vector3>(BufferTargetARB.ArrayBuffer, mesh.Shapes[i]));
        Source.Indices = Own(graphics.Buffer<ushort>(BufferTargetARB.ElementArrayBuffer, TakeFacets(0, hasWater: false)));
        Source.Describe(graphics);

        uint Own(uint buffer)
        {
            _own.Add(new(graphics, buffer, Graphics.DeleteBuffer));
            return buffer;
        }
    }

    public Mesh Mesh => mesh;

    public VertexSource Source => source;

    /// <summary>Its number in the store; below zero if it lies by itself.</summary>
    public int Number { get; init; } = -1;

    public int FirstVertex { get; init; }

    /// <summary>The mesh as it is, then what does from ever farther away.</summary>
    public Facets[] Steps { get; private set; } = [];
    public Facets Whole => Steps[0];
    public Facets Shadow { get; private set; }
    public Facets PlainShadow { get; private set; }

    /// <summary>The store has been cleared since.</summary>
    public bool IsGivenUp { get; set; }

    /// <summary>The answer is all its indices, which are to lie behind so many others.</summary>
    /// <param name="hasWater">It may flow somewhere, and that is drawn by itself.</param>
    public ushort[] TakeFacets(int first, bool hasWater)
    {
        hasWater &= System.Array.Exists(mesh.Vertices, static vertex => vertex.Finish == Finish.Flowing);
        List<ushort> all = new(mesh.Indices.Length * 3);
        Steps = [Take(mesh.Indices), .. mesh.Far.Select(far => Take(far.Indices))];
        Shadow = mesh.Shadow == mesh.Indices ? Whole : Take(mesh.Shadow);
        PlainShadow = mesh.PlainShadow == mesh.Shadow ? Shadow : Take(mesh.PlainShadow);
        return [.. all];

        Facets Take(ushort[] indices)
        {
            var (start, water) = (first + all.Count, 0);
            if (hasWater)
            {
                var triangles = indices.Chunk(3).ToLookup(triangle => mesh.VertexAt(triangle[0]).Finish == Finish.Flowing);
                indices = [.. triangles[false].Concat(triangles[true]).SelectMany(static triangle => triangle)];
                water = 3 * triangles[true].Count();
            }
            all.AddRange(indices);
            return new(start, (uint)indices.Length, (uint)water, new(mesh, indices));
        }
    }
}
