namespace GameModules.Services.PathRendererService;

/// <summary>
/// Searches ways to one goal after the other. Whoever is close and sees it goes straight there. Else the way leads to the goal,
/// or, where nobody can stand on that, to its side: the one that faces him when he comes, or the one that is reached soonest.
/// </summary>
internal sealed class PathSearch(Space space, PathRendererSettings settings)
{
    private const int Sides = 8;
    private const float Knee = 0.5f, Grip = 0.02f; // metres: above the ground, where one looks for what is in the way; around the goal's middle

    private readonly Way _way = new();
    private readonly List<Vector3> _shortest = [];
    private readonly List<Collider> _solids = [];
    private Vector3 _goal;
    private Vector3? _soonest;

    private uint Hiding => settings.ColliderLayerMask & ~Layers.Ground;

    /// <summary>Whatever is solid about the goal, however thick, hides nothing of it.</summary>
    public void TurnTo(Vector3 goal)
    {
        _goal = goal;
        _soonest = null;
        space.InSphere(AtKnee(goal), Grip, _solids, Hiding);
    }

    /// <summary>No points if there is no way.</summary>
    public void Find(Vector3 start, List<Vector3> points)
    {
        points.Clear();
        if (IsClose(start) && Sees(start)) points.Add(start);
        else if (Reaches(start, _soonest ?? (space.Ways.IsFree(_goal) ? _goal : NearSide(start))) || Reaches(start, _goal)) points.AddRange(_way.Corners);
        else FindSoonestSide(start, points);
        if (points.Count > 0) points.Add(_goal);
    }

    private static Vector3 AtKnee(Vector3 point) => point + Vector3.UnitY * Knee;

    /// <summary>Seen from where he comes straight to the goal, so that the line does not go round it to the side that faces him now.</summary>
    private Vector3 NearSide(Vector3 start)
    {
        var side = FacingSide(start);
        if (space.Ways.IsStraight(start, side) || !space.Ways.Find(start, _goal, _way, isWide: true)) return side;
        for (var i = _way.Corners.Count - 1; i > 0; i--)
            if (!IsClose(_way.Corners[i])) return FacingSide(_way.Corners[i]);
        return side;
    }

    private bool IsClose(Vector3 start) =>
        Vector3.Distance(start, _goal) <= settings.ComplexPointSearchRadius + settings.DirectPathDistanceOffset;

    private Vector3 FacingSide(Vector3 start) => Side(start - _goal);

    private Vector3 Side(Vector3 direction) => space.Ways.NearestFree(_goal + Vector3.Normalize(direction) * settings.ComplexPointSearchRadius);

    /// <summary>From afar it stays the same for as long as it can be reached.</summary>
    private void FindSoonestSide(Vector3 start, List<Vector3> points)
    {
        var least = float.MaxValue;
        _shortest.Clear();
        for (var i = 0; i < Sides; i++)
        {
            var side = Side(Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * Angles.PerTurn / Sides, 0)));
            if (!Reaches(start, side) || _way.Length >= least) continue;
            least = _way.Length;
            _soonest = side;
            _shortest.Clear();
            _shortest.AddRange(_way.Corners);
        }
        points.AddRange(_shortest);
    }

    /// <summary>Whether a way leads there, and the goal is in sight from its end.</summary>
    private bool Reaches(Vector3 start, Vector3 spot)
    {
        if (!space.Ways.Find(start, spot, _way, isWide: true) || _way.Corners is not [.., var last]) return false;
        return Vector3.Distance(last with { Y = spot.Y }, spot) <= settings.PartialPathCheckDistance && Sees(last);
    }

    private bool Sees(Vector3 from)
    {
        var way = _goal - from;
        return way == default || !space.Ray(AtKnee(from), way, way.Length(), out var hit, Hiding) || IsOfGoal(hit.Collider);
    }

    /// <summary>Neither the goal itself nor what lies in one heap with it hides it.</summary>
    private bool IsOfGoal(Collider? hit)
    {
        foreach (var solid in _solids)
            if (solid.Object == hit?.Object || solid.Object.Parent is { } heap && heap == hit?.Object.Parent) return true;
        return false;
    }
}
