namespace Content.Art.Shapes;

/// <summary>
/// The triangles of a mesh that one sees from outside. Much is made of parts that stick in each other, and what lies within them would cost as
/// much as the rest.
/// </summary>
internal static class Shell
{
    private const int Sides = 8;
    private const int Widest = 150; // pixels

    /// <param name="finest">Metres: what is smaller is not looked for behind what is before it.</param>
    /// <param name="falls">How far each look goes down for each metre ahead. There are so many from each side.</param>
    public static ushort[] Of(Mesh mesh, ushort[] triangles, float finest, params ReadOnlySpan<float> falls)
    {
        var seen = new bool[triangles.Length / 3];
        var pixel = MathF.Max(finest, Vector3.Distance(mesh.Low, mesh.High) / Widest);
        foreach (var fall in falls)
            for (var side = 0; side < Sides; side++)
            {
                var (x, z) = MathF.SinCos((side + fall) * MathF.Tau / Sides); // no two looks from quite the same side
                new Glimpse(mesh, mesh.Vertices, triangles, Vector3.Normalize(new(x, -fall, z)), pixel).Note(seen);
            }
        return [.. triangles.Where((_, corner) => seen[corner / 3])];
    }
}
