using System.Numerics;

namespace Engine;

internal static class Segments
{
    /// <summary>The point between two ends that is nearest to a spot.</summary>
    public static Vector2 Nearest(Vector2 from, Vector2 to, Vector2 spot)
    {
        var way = to - from;
        return way == default ? from : from + way * Math.Clamp(Vector2.Dot(spot - from, way) / way.LengthSquared(), 0, 1);
    }
}
