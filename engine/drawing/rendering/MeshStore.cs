using System.Buffers;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The meshes of a scene in one pair of buffers, so that one call can draw many different ones. Each vertex is told the number of
/// its mesh, by which the shader finds the instance.
/// </summary>
internal sealed unsafe class MeshStore
{
    private const int FirstVertices = 1 << 17, FirstIndices = 1 << 19;

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly ConditionalWeakTable<Mesh, Model> _models = [];
    private readonly Shelf<Vertex> _vertices;
    private readonly Shelf<ushort> _indices;

    public MeshStore(Graphics graphics)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        Source = new(_gl.GenVertexArray());
        _vertices = new(_gl, FirstVertices);
        _indices = new(_gl, FirstIndices);
    }

    public VertexSource Source { get; }

    /// <summary>How many meshes lie here.</summary>
    public int Count { get; private set; }

    /// <summary>What was kept before is given up, and comes back when it is next drawn.</summary>
    public void Clear()
    {
        foreach (var (_, model) in _models) model.IsGivenUp = true;
        _models.Clear();
        Count = 0;
        _vertices.Count = 0;
        _indices.Count = 0;
    }

    /// <summary>The number takes the place of the texture sheet, and other shapes have no room here.</summary>
    public static bool CanKeep(Mesh mesh, ViewKind kind) => kind != ViewKind.Coated && mesh.Shapes.Length == 0;

    public Model Keep(Mesh mesh, ViewKind kind)
    {
        if (_models.TryGetValue(mesh, out var model)) return model;
        model = new(mesh, Source) { Number = Count++, FirstVertex = _vertices.Count };
        _models.Add(mesh, model);

        var count = mesh.Vertices.Length + mesh.More.Length;
        var numbered = ArrayPool<Vertex>.Shared.Rent(count);
        mesh.Vertices.CopyTo(numbered, 0);
        mesh.More.CopyTo(numbered, mesh.Vertices.Length);
        foreach (ref var vertex in numbered.AsSpan(0, count)) vertex.Sheet = (uint)model.Number;
        _vertices.Add(numbered.AsSpan(0, count));
        ArrayPool<Vertex>.Shared.Return(numbered);
        _indices.Add(model.TakeFacets(_indices.Count, hasWater: kind == ViewKind.Still));

        (Source.Vertices, Source.Indices) = (_vertices.Buffer, _indices.Buffer); // either may be a new one
        _gl.BindVertexArray(Source.Array);
        Source.Describe(_graphics);
        return model;
    }

    /// <summary>A buffer on the card that grows with what is put on it.</summary>
    private sealed class Shelf<T>(GL gl, int firstRoom) where T : unmanaged
    {
        private int _room;

        public uint Buffer { get; private set; }
        public int Count { get; set; }

        public void Add(ReadOnlySpan<T> more)
        {
            if (Count + more.Length > _room) Grow(Math.Max(firstRoom, (Count + more.Length) * 3 / 2));
            gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, Buffer);
            gl.BufferSubData(BufferTargetARB.CopyWriteBuffer, Count * sizeof(T), more);
            Count += more.Length;
        }

        private void Grow(int room)
        {
            var old = Buffer;
            Buffer = gl.GenBuffer();
            _room = room;
            gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, Buffer);
            gl.BufferData(BufferTargetARB.CopyWriteBuffer, (nuint)(room * sizeof(T)), null, BufferUsageARB.StaticDraw);
            if (old == 0) return;
            gl.BindBuffer(BufferTargetARB.CopyReadBuffer, old);
            gl.CopyBufferSubData(CopyBufferSubDataTarget.CopyReadBuffer, CopyBufferSubDataTarget.CopyWriteBuffer, 0, 0, (nuint)(Count * sizeof(T)));
            gl.DeleteBuffer(old);
        }
    }
}
