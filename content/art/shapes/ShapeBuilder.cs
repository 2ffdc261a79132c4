namespace Content.Art.Shapes;

/// <summary>Gathers the corners and triangles of one mesh. Those who build on it bring the words for making shapes.</summary>
public abstract class ShapeBuilder
{
    private protected readonly List<Vertex> _vertices = [];
    private protected readonly List<ushort> _indices = [];

    public int VertexCount => _vertices.Count;

    public Mesh Build(string name = "") => new([.. _vertices], [.. _indices], name);

    public void Corner(Vector3 position, Vector3 normal, uint color, uint skin) =>
        _vertices.Add(new() { Position = position, Normal = Vertex.Pack(normal), Color = color, Skin = skin });

    public void Indices(params ReadOnlySpan<int> indices)
    {
        foreach (var index in indices) _indices.Add(checked((ushort)index));
    }
}
