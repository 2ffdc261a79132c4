using Content.Scenes;

namespace Content.Riders;

/// <summary>Makes lines for horses of the rides in the plan of a scene.</summary>
internal static class Roads
{
    /// <summary>Metres: a horse goes straight for the last of them, and begins a bend at most so far before its corner.</summary>
    private const float LeadIn = 1.5f, Bend = 1.8f;
    private const int StepsInBend = 8;

    /// <summary>Where a horse stands at a place, and which way it looks: as its stall says, or else right on the place.</summary>
    public static (Vector3 At, float Yaw) Stall(Scenery scenery, string name)
    {
        var place = scenery.Place(name);
        if (scenery.Marks.Find(mark => mark.Place == place && mark.Kind == MarkKind.Stall) is not { } stall) return (place.Position, place.Yaw);
        return (stall.Position, place.Yaw + (stall.What == "" ? 0 : float.Parse(stall.What)));
    }

    public static Spline Line(Scenery scenery, Ride ride)
    {
        var (start, (end, yaw)) = (Stall(scenery, ride.From).At, Stall(scenery, ride.To));
        var leadIn = end - Angles.Along(yaw) * LeadIn;
        Vector3[] corners = [start, .. ride.Corners.Select(scenery.Relief.OnGround), leadIn, end];
        List<Vector3> points = [start];
        for (var i = 1; i < corners.Length - 1; i++) points.AddRange(Round(corners[i - 1], corners[i], corners[i + 1]));
        return new([.. points, end], isSmooth: false);
    }

    private static IEnumerable<Vector3> Round(Vector3 before, Vector3 corner, Vector3 after)
    {
        var (from, to) = (Toward(corner, before), Toward(corner, after));
        for (var step = 0f; step <= StepsInBend; step++)
        {
            var share = step / StepsInBend;
            yield return Vector3.Lerp(Vector3.Lerp(from, corner, share), Vector3.Lerp(corner, to, share), share);
        }
    }

    /// <summary>Never quite half the way, so that two bends do not meet in one point.</summary>
    private static Vector3 Toward(Vector3 corner, Vector3 other) => Vector3.Lerp(corner, other, MathF.Min(Bend / Vector3.Distance(corner, other), 0.49f));
}
