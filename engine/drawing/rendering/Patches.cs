using System.Numerics;

namespace Engine;

/// <summary>
/// A box around every few triangles of a list, so that nobody works on those that are out of sight. Meshes are made part after part, and what
/// is next to each other on the list mostly is so on the thing, too.
/// </summary>
internal sealed class Patches(Mesh mesh, ushort[] indices)
{
    private const int Length = 3 * 64; // fewer triangles would take more calls
    private const float Sway = 0.2f; // metres by which the wind moves a leaf at most

    private (Vector3 Middle, Vector3 Half, float Sway)[]? _boxes; // of those whom somebody has asked

    /// <summary>The stretches of the list that are seen, each from one index up to another one.</summary>
    public void Find(List<(int From, int To)> seen, in Frustum view, in Instance one)
    {
        seen.Clear();
        if (indices.Length <= Length)
        {
            seen.Add((0, indices.Length));
            return;
        }
        _boxes ??= [.. Enumerable.Range(0, (indices.Length + Length - 1) / Length).Select(BoxOf)];
        for (var i = 0; i < _boxes.Length; i++)
        {
            var (middle, half, sway) = _boxes[i];
            if (!view.Sees(one, middle, half, sway)) continue;
            var (from, to) = (i * Length, Math.Min((i + 1) * Length, indices.Length));
            if (seen.Count > 0 && seen[^1].To == from) seen[^1] = (seen[^1].From, to);
            else seen.Add((from, to));
        }
    }

    private (Vector3 Middle, Vector3 Half, float Sway) BoxOf(int number)
    {
        var (low, high, sways) = (new Vector3(float.MaxValue), new Vector3(float.MinValue), false);
        foreach (var index in indices.AsSpan(number * Length, Math.Min(Length, indices.Length - number * Length)))
        {
            ref readonly var vertex = ref mesh.VertexAt(index);
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
            sways |= vertex.Sways;
        }
        return ((low + high) / 2, (high - low) / 2, sways ? Sway : 0);
    }
}
