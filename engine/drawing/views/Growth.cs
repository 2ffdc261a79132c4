using System.Numerics;

namespace Engine;

/// <summary>Many small plants of one shape.</summary>
/// <param name="Mesh">One plant.</param>
/// <param name="Plants">Where each stands, and a number from 0 to 1 that makes it differ from the others. They come in rows, each from left to right.</param>
public sealed record Growth(Mesh Mesh, Vector4[] Plants)
{
    private const float Width = 2; // metres of a row that are seen as a whole
    private static readonly Vector3 Around = new(0.6f, 1.3f, 0.6f); // metres that the largest of them takes

    /// <summary>The box of each few neighbours, from one plant up to another one.</summary>
    internal (int From, int To, Vector3 Middle, Vector3 Half)[] Patches { get; } = [.. Cut(Plants)];

    private static IEnumerable<(int From, int To, Vector3 Middle, Vector3 Half)> Cut(Vector4[] plants)
    {
        for (int from = 0, to; from < plants.Length; from = to)
        {
            var low = plants[from].AsVector3();
            var high = low;
            for (to = from; to < plants.Length && plants[to].X >= plants[from].X && plants[to].X < plants[from].X + Width; to++)
                (low, high) = (Vector3.Min(low, plants[to].AsVector3()), Vector3.Max(high, plants[to].AsVector3()));
            yield return (from, to, (low + high) / 2, (high - low) / 2 + Around);
        }
    }
}
