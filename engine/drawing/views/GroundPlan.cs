using System.Numerics;

namespace Engine;

/// <summary>What a land is drawn from.</summary>
/// <param name="Mesh">Its shape.</param>
/// <param name="Corner">Where the map begins, in x and z.</param>
/// <param name="Span">How many metres the map covers, both ways.</param>
/// <param name="Map">Square. Metres to the nearest earth, sand and water (negative on it), and the tone of the meadow.</param>
/// <param name="Detail">A small repeating picture that gives the ground its grain: strokes of grass, crumbs of earth, a slow drift.</param>
/// <param name="Tufts">Grass, sorted into strips along z.</param>
/// <param name="Flowers">The same for flowers.</param>
public sealed record GroundPlan(Mesh Mesh, Vector2 Corner, float Span, Vector4[] Map, Picture Detail, Growth Tufts, Growth Flowers)
{
    public const int LampsSize = 256;

    /// <summary>
    /// Square, over the same land: metres to the nearest paving, metres to the rim of the paving that lies on top, and the number of its kind.
    /// A single cell if nothing is paved.
    /// </summary>
    public required Vector4[] Paving { get; init; }

    /// <summary>Square, over the same land. How much of the lamps' light falls there, from 0 to 255.</summary>
    public required byte[] Lamps { get; init; }
}
