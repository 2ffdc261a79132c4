namespace GameModules.Services.PathRendererService;

/// <summary>A goal that is taken at speed, along its own z axis from either side. The guide line swings into that axis first.</summary>
/// <param name="length">How many metres before the goal the line is straight.</param>
public sealed class RunUp(float length) : Component
{
    private const float Funnel = 0.55f; // metres aside for each metre away, within which one is lined up
    private const float HalfWidth = 1.7f, Swing = 2.4f, LeadIn = 1.2f, Rounding = 2; // metres
    private const float MostOfLeg = 0.7f; // that a bend may take
    private const int CurvePoints = 6;

    /// <summary>Where the ways have to lead before the run-up begins. Nothing for somebody who is lined up already.</summary>
    public Vector3? FindEntry(Vector3 start)
    {
        var seen = Object.ToLocal(start);
        var aside = MathF.Abs(seen.X);
        var away = MathF.Abs(seen.Z);
        if (away < length + LeadIn && aside <= MathF.Max(Funnel * away, HalfWidth)) return null;
        var isBeside = away < length + LeadIn && aside > Swing;
        return Object.ToWorld(new(isBeside ? MathF.CopySign(Swing, seen.X) : 0, 0, MathF.CopySign(length + LeadIn, seen.Z)));
    }

    /// <summary>Carries a line on from its last point, through a bend onto the axis and along that to the goal.</summary>
    public void Continue(List<Vector3> points)
    {
        var seen = Object.ToLocal(points[^1]);
        var isLinedUp = points.Count == 1;
        var onAxis = Object.ToWorld(new(0, 0, isLinedUp ? seen.Z * Funnel : seen.Z));
        if (!isLinedUp && MathF.Abs(seen.X) > LeadIn) Bend(points, onAxis);
        else if (!isLinedUp) points.RemoveAt(points.Count - 1);
        points.Add(onAxis);
        Bend(points, Object.Position);
        points.Add(Object.Position);
    }

    /// <summary>Turns the last point, a corner on the way to the next one, into a curve.</summary>
    private static void Bend(List<Vector3> points, Vector3 next)
    {
        var corner = points[^1];
        var (from, to) = (Towards(points[^2]), Towards(next));
        points.RemoveAt(points.Count - 1);
        for (var i = 0; i <= CurvePoints; i++)
        {
            var share = (float)i / CurvePoints;
            points.Add(Vector3.Lerp(Vector3.Lerp(from, corner, share), Vector3.Lerp(corner, to, share), share));
        }

        Vector3 Towards(Vector3 other) => Vector3.Lerp(corner, other, MathF.Min(MostOfLeg, Rounding / Vector3.Distance(corner, other)));
    }
}
