using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Different meshes of the store that are drawn together. A call can show each of them once, so there is a call for the first
/// instance of all, one for the second of those that have two, and so on.
/// </summary>
internal sealed unsafe class Medley(GL gl)
{
    /// <summary>A mesh with more instances is better off with a call of its own.</summary>
    public const int MostInstances = 4;

    private uint[] _lengths = new uint[256];
    private nint[] _offsets = new nint[256];
    private int[] _firstVertices = new int[256], _instances = new int[256];
    private int _count;

    public bool IsEmpty => _count == 0;

    public void Add(Model model, Stretch part, int instances)
    {
        if (_count == _lengths.Length) Grow(_count * 2);
        _lengths[_count] = part.Length;
        _offsets[_count] = part.Offset;
        _firstVertices[_count] = model.FirstVertex;
        _instances[_count++] = instances;
    }

    public void Clear() => _count = 0;

    /// <summary>Draws and forgets what was added, from the bound array of the store. The answer is how many calls it took.</summary>
    public int Draw()
    {
        var calls = 0;
        while (_count > 0)
        {
            calls++;
            gl.VertexAttribI1(BatchPainter.First, -calls); // below zero it counts within each mesh
            fixed (uint* lengths = _lengths)
            fixed (nint* offsets = _offsets)
            fixed (int* firstVertices = _firstVertices)
                gl.MultiDrawElementsBaseVertex(PrimitiveType.Triangles, lengths, DrawElementsType.UnsignedShort, (void**)offsets, (uint)_count, firstVertices);
            KeepThoseWithMoreThan(calls);
        }
        return calls;
    }

    private void KeepThoseWithMoreThan(int drawn)
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            if (_instances[i] <= drawn) continue;
            _lengths[kept] = _lengths[i];
            _offsets[kept] = _offsets[i];
            _firstVertices[kept] = _firstVertices[i];
            _instances[kept++] = _instances[i];
        }
        _count = kept;
    }

    private void Grow(int room)
    {
        Array.Resize(ref _lengths, room);
        Array.Resize(ref _offsets, room);
        Array.Resize(ref _firstVertices, room);
        Array.Resize(ref _instances, room);
    }
}
