using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Different meshes of the store that are drawn together. A call can show one instance of each, so there is a call for the first of all, one
/// for the second of those that have two, and so on.
/// </summary>
internal sealed unsafe class Medley(GL gl)
{
    /// <summary>A mesh with more instances is better off with a call of its own.</summary>
    public const int MostInstances = 4;

    private readonly Call[] _calls = [.. Enumerable.Range(0, MostInstances).Select(static _ => new Call())];

    public bool IsEmpty => Array.TrueForAll(_calls, static call => call.Count == 0);

    /// <param name="number">Which of its mesh's instances it is, from 0 on.</param>
    public void Add(Model model, Stretch part, int number) => _calls[number].Add(model.FirstVertex, part);

    public void Clear()
    {
        foreach (var call in _calls) call.Count = 0;
    }

    /// <summary>Draws and forgets what was added, from the bound array of the store. The answer is how many calls it took.</summary>
    public int Draw()
    {
        var drawn = 0;
        for (var number = 0; number < MostInstances; number++)
        {
            if (_calls[number].Count == 0) continue;
            gl.VertexAttribI1(BatchPainter.First, -1 - number); // below zero it counts within each mesh
            _calls[number].Draw(gl);
            drawn++;
        }
        Clear();
        return drawn;
    }

    private sealed class Call
    {
        private uint[] _lengths = new uint[256];
        private nint[] _offsets = new nint[256];
        private int[] _firstVertices = new int[256];

        public int Count { get; set; }

        public void Add(int firstVertex, Stretch part)
        {
            if (Count == _lengths.Length) Grow(Count * 2);
            (_lengths[Count], _offsets[Count], _firstVertices[Count]) = (part.Length, part.Offset, firstVertex);
            Count++;
        }

        public void Draw(GL gl)
        {
            fixed (uint* lengths = _lengths)
            fixed (nint* offsets = _offsets)
            fixed (int* firstVertices = _firstVertices)
                gl.MultiDrawElementsBaseVertex(PrimitiveType.Triangles, lengths, DrawElementsType.UnsignedShort, (void**)offsets, (uint)Count, firstVertices);
        }

        private void Grow(int room)
        {
            Array.Resize(ref _lengths, room);
            Array.Resize(ref _offsets, room);
            Array.Resize(ref _firstVertices, room);
        }
    }
}
