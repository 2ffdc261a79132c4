namespace GameModules.Services.PathRendererService;

/// <summary>
/// Searches ways to one goal after the other. Whoever is close and gets at it goes straight there. Else the way leads to the goal,
/// or, where nobody can stand on that, to the side of it that is reached soonest.
/// </summary>
internal sealed class PathSearch(Space space, PathRendererSettings settings)
{
    private readonly GoalSides _sides = new(space, settings);
    private readonly Way _way = new();
    private Vector3 _goal;

    public void TurnTo(Vector3 goal)
    {
        _goal = goal;
        _sides.TurnTo(goal);
    }

    /// <summary>No points if there is no way.</summary>
    public void Find(Vector3 start, List<Vector3> points)
    {
        points.Clear();
        if (IsClose(start) && GetsStraightThere(start)) points.Add(start);
        else if (_sides.IsFree && Reaches(start, _goal)) points.AddRange(_way.Corners);
        else if (space.Ways.FindToAny(start, _sides.Nearest, _way) || space.Ways.FindToAny(start, _sides.Outer, _way))
        {
            points.AddRange(_way.Corners);
            EndFacing(points);
        }
        else FindThroughGap(start, points);
        if (points.Count > 0) points.Add(_goal);
    }

    public bool GetsStraightThere(Vector3 start) =>
        _sides.IsFree ? space.Ways.IsStraight(start, _goal) : _sides.IsSeen(start) || _sides.Facing(start) != null;

    private bool IsClose(Vector3 start) =>
        Vector3.Distance(start, _goal) <= settings.ComplexPointSearchRadius + settings.DirectPathDistanceOffset;

    /// <summary>The last stretch runs straight to the goal's middle, from wherever that can be.</summary>
    private void EndFacing(List<Vector3> points)
    {
        while (points.Count > 1 && _sides.Facing(points[^2]) != null) points.RemoveAt(points.Count - 1);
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
        foreach (var side in _sides.Nearest)
        {
            if (!Reaches(start, side) || _way.Length >= least) continue;
            least = _way.Length;
            points.Clear();
            points.AddRange(_way.Corners);
        }
    }

    /// <summary>Whether a way leads there, and one gets at the goal from its end.</summary>
    private bool Reaches(Vector3 start, Vector3 spot)
    {
        if (!space.Ways.Find(start, spot, _way, isWide: true) || _way.Corners is not [.., var last]) return false;
        return Vector3.Distance(last with { Y = spot.Y }, spot) <= settings.PartialPathCheckDistance && _sides.IsSeen(last);
    }
}
