namespace GameModules.Services.PathRendererService;

/// <summary>
/// Searches ways to one goal after the other. Whoever is close and sees it goes straight there. Else the way leads to the goal,
/// or, where nobody can stand on that, to the side of it that is reached soonest.
/// </summary>
internal sealed class PathSearch(Space space, PathRendererSettings settings)
{
    private const int Directions = 16;
    private const float Knee = 0.5f, Girth = 0.35f; // metres: above the ground, where one looks for what is in the way; what is so near takes the goal's place
    private const float Step = 0.2f, Thickest = 4; // metres from the goal's middle, in which a free spot beside it is looked for

    private readonly Way _way = new();
    private readonly List<Vector3> _sides = [];
    private readonly List<Collider> _solids = [];
    private Vector3 _goal;
    private bool _isFree; // one can stand on it

    private uint Hiding => settings.ColliderLayerMask & ~Layers.Ground;

    /// <summary>Whatever is solid about the goal, however thick, hides nothing of it; but the hedge on which a piece of a heap leans does.</summary>
    public void TurnTo(Vector3 goal)
    {
        _goal = goal;
        _isFree = space.Ways.IsFree(goal);
        space.InSphere(AtKnee(goal), Girth, _solids, Hiding);
        if (_solids.Exists(IsInHeap)) _solids.RemoveAll(static solid => !IsInHeap(solid));
        _sides.Clear();
        for (var i = 0; i < Directions; i++)
            if (FindSide(Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * Angles.PerTurn / Directions, 0))) is { } side) _sides.Add(side);
    }

    /// <summary>No points if there is no way.</summary>
    public void Find(Vector3 start, List<Vector3> points)
    {
        points.Clear();
        if (IsClose(start) && (Sees(start) || FacingSide(start) != null)) points.Add(start);
        else if (_isFree && Reaches(start, _goal)) points.AddRange(_way.Corners);
        else if (space.Ways.FindToAny(start, _sides, _way))
        {
            points.AddRange(_way.Corners);
            EndFacing(points);
        }
        else FindThroughGap(start, points);
        if (points.Count > 0) points.Add(_goal);
    }

    private static Vector3 AtKnee(Vector3 point) => point + Vector3.UnitY * Knee;

    /// <summary>
    /// The first spot in a direction on which one can stand, if the goal is in sight from there. Where one can stand on the goal itself, a way
    /// is missing for another reason, such as a fence around it, and the spot has to lie beyond that.
    /// </summary>
    private Vector3? FindSide(Vector3 direction)
    {
        for (var away = _isFree ? settings.ComplexPointSearchRadius : Step; away <= Thickest; away += Step)
            if (_goal + direction * away is var side && space.Ways.IsFree(side)) return Sees(side) ? side : null;
        return null;
    }

    private bool IsClose(Vector3 start) =>
        Vector3.Distance(start, _goal) <= settings.ComplexPointSearchRadius + settings.DirectPathDistanceOffset;

    /// <summary>The side that faces somebody who can walk straight there.</summary>
    private Vector3? FacingSide(Vector3 start)
    {
        var way = (start - _goal).WithY(0);
        return way != default && FindSide(Vector3.Normalize(way)) is { } side && space.Ways.IsStraight(start, side) ? side : null;
    }

    /// <summary>The last stretch runs straight to the goal's middle, from wherever that can be.</summary>
    private void EndFacing(List<Vector3> points)
    {
        while (points.Count > 1 && FacingSide(points[^2]) != null) points.RemoveAt(points.Count - 1);
    }

    /// <summary>Somebody who has squeezed in where no way is wide enough gets out by the way by which he came.</summary>
    private void FindThroughGap(Vector3 start, List<Vector3> points)
    {
        if (Reaches(start, _goal))
        {
            points.AddRange(_way.Corners);
            return;
        }
        var least = float.MaxValue;
        foreach (var side in _sides)
        {
            if (!Reaches(start, side) || _way.Length >= least) continue;
            least = _way.Length;
            points.Clear();
            points.AddRange(_way.Corners);
        }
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
        if (hit == null) return false;
        foreach (var solid in _solids)
            if (solid.Object == hit.Object || solid.Object.Parent is { } whole && whole == hit.Object.Parent || AreInOneCluster(solid, hit)) return true;
        return false;
    }

    private static bool IsInHeap(Collider solid) => solid.Object.FindAbove<Cluster>() != null;

    private static bool AreInOneCluster(Collider one, Collider other) =>
        one.Object.FindAbove<Cluster>() is { } cluster && cluster == other.Object.FindAbove<Cluster>();
}
