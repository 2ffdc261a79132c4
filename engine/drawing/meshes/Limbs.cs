using System.Numerics;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// A ball for each bone of a figure, around all that follows it; what follows two of them lies between both balls. So one knows where
/// somebody is, however he moves, without a look at his corners.
/// </summary>
internal sealed class Limbs
{
    private readonly (int Bone, Vector3 Middle, float Reach)[] _all;

    public Limbs(Vertex[] vertices)
    {
        Dictionary<int, (Vector3 Low, Vector3 High)> boxes = [];
        foreach (var vertex in vertices)
        {
            Take(vertex.Skin, vertex.Skin >> 16, vertex.Position);
            Take(vertex.Skin >> 8, vertex.Skin >> 24, vertex.Position);
        }
        _all = [.. boxes.Select(static box => (box.Key, (box.Value.Low + box.Value.High) / 2, Vector3.Distance(box.Value.Low, box.Value.High) / 2))];

        void Take(uint bone, uint weight, Vector3 at)
        {
            if ((byte)weight == 0) return;
            var (low, high) = boxes.GetValueOrDefault((byte)bone, (at, at));
            boxes[(byte)bone] = (Vector3.Min(low, at), Vector3.Max(high, at));
        }
    }

    /// <param name="size">How much larger than its mesh it is.</param>
    /// <param name="bones">Three lines of a matrix for each.</param>
    public bool AreSeen(in Frustum view, in Instance figure, float size, ReadOnlySpan<Vector4> bones)
    {
        var nearest = new Vector4(float.MinValue); // to the inner side of each border
        foreach (var (bone, middle, reach) in _all)
        {
            var lines = bones.Slice(3 * bone, 3);
            var at = Place(lines[0], lines[1], lines[2], new(middle, 1));
            var spot = Place(figure.Row0, figure.Row1, figure.Row2, new(at, 1));
            nearest = Vector4.Max(nearest, view.Within(spot) + new Vector4(reach * size * lines[0].AsVector3().Length()));
        }
        return Vector128.GreaterThanAll(nearest.AsVector128(), Vector128<float>.Zero);
    }

    private static Vector3 Place(Vector4 x, Vector4 y, Vector4 z, Vector4 at) => new(Vector4.Dot(x, at), Vector4.Dot(y, at), Vector4.Dot(z, at));
}
