using System.Numerics;

namespace Engine;

/// <summary>Straight lines between two ends, which may be the same point.</summary>
public static class Segments
{
    /// <summary>The point between two ends that is nearest to a spot.</summary>
    public static Vector2 Nearest(Vector2 from, Vector2 to, Vector2 spot) => from + (to - from) * Share(from, to, spot);

    /// <summary>From there to the spot.</summary>
    public static float Distance(Vector2 from, Vector2 to, Vector2 spot) => Vector2.Distance(Nearest(from, to, spot), spot);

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

    /// <summary>The shortest way from one line to another, or none if they cross.</summary>
    public static Vector2 Gap(Vector2 from, Vector2 to, Vector2 otherFrom, Vector2 otherTo)
    {
        if (Parts(from, to, otherFrom, otherTo) && Parts(otherFrom, otherTo, from, to)) return default;
        var best = Nearest(otherFrom, otherTo, from) - from;
        foreach (var way in (ReadOnlySpan<Vector2>)
            [Nearest(otherFrom, otherTo, to) - to, otherFrom - Nearest(from, to, otherFrom), otherTo - Nearest(from, to, otherTo)])
            if (way.LengthSquared() < best.LengthSquared()) best = way;
        return best;
    }

    /// <summary>Whether two spots lie on either side of the endless line through two others.</summary>
    private static bool Parts(Vector2 from, Vector2 to, Vector2 one, Vector2 other) => Side(from, to, one) * Side(from, to, other) < 0;

    private static float Side(Vector2 from, Vector2 to, Vector2 spot) => (to.X - from.X) * (spot.Y - from.Y) - (to.Y - from.Y) * (spot.X - from.X);
}
