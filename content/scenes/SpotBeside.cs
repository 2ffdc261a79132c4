namespace Content.Scenes;

/// <summary>Where somebody goes in whom something comes to stand.</summary>
internal static class SpotBeside
{
    private const float Step = 0.3f, Farthest = 4.2f; // metres

    /// <summary>In front of it the camera sees him best, and behind it least: he rather goes so many metres further than there.</summary>
    private static readonly (float Bearing, float Detour)[] Sides =
        [(180, 0), (225, 0), (135, 0), (270, 0.4f), (90, 0.4f), (315, 1), (45, 1), (0, 1)];

    /// <summary>The shortest way out, or none for one who may stay.</summary>
    /// <param name="ways">Over what has stood there before.</param>
    /// <param name="body">Where he is, with both ends of a horse.</param>
    /// <param name="isTaken">Whether he would still be in it at the end of a way.</param>
    public static Vector3 FindWayOut(Ways ways, List<Vector3> body, Predicate<Vector3> isTaken)
    {
        if (!isTaken(default)) return default;
        var (best, least) = (default(Vector3), float.PositiveInfinity);
        foreach (var (bearing, detour) in Sides)
            for (var far = Step; far < Farthest && far + detour < least; far += Step)
            {
                var way = Angles.Along(bearing, far);
                if (!body.TrueForAll(part => ways.IsFree(part + way)) || !ways.IsStraight(body[0], body[0] + way) || isTaken(way)) continue;
                (best, least) = (way, far + detour);
            }
        return best;
    }
}
