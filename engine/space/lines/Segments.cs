using System.Numerics;

namespace Engine;

/// <summary>Straight lines between two ends, which may be the same point.</summary>
public static class Segments
{
    /// <summary>The point between two ends that is nearest to a spot.</summary>
    public static Vector2 Nearest(Vector2 from, Vector2 to, Vector2 spot) => from + (to - from) * Share(from, to, spot);

    /// <summary>Where that point lies: 0 at the first end, 1 at the other.</summary>
    public static float Share(Vector2 from, Vector2 to, Vector2 spot)
    {
        var way = to - from;
        return way == default ? 0 : Math.Clamp(Vector2.Dot(spot - from, way) / way.LengthSquared(), 0, 1);
    }

    public static float Share(Vector3 from, Vector3 to, Vector3 spot)
    {
        var way = to - from;
        return way == default ? 0 : Math.Clamp(Vector3.Dot(spot - from, way) / way.LengthSquared(), 0, 1);
    }
}
