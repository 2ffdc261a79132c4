using System.Runtime.InteropServices;
using static Engine.Flattening;

namespace GameModules.Services.PathRendererService;

/// <summary>The points of the guide line. It searches anew only when something has moved, and on a long way only every few steps.</summary>
public sealed class PathFinder(Space space, PathRendererSettings settings)
{
    private const float Moved = 0.1f, LongWay = 8, FewSteps = 2.5f, AStepBack = 0.02f; // metres
    private const float SamePointSquared = 0.0001f, BacktrackCos = 0.85f;

    private readonly PathSearch _search = new(space, settings);
    private readonly List<Vector3> _points = [];
    private readonly Way _way = new(); // that is gone on with
    private Vector3 _start, _end, _searchedFrom;
    private int _version = -1;
    private float _left; // the least that there was of the way since it was searched

    public void Forget() => _version = -1;

    public ReadOnlySpan<Vector3> Find(Vector3 start, Vector3 end, RunUp? runUp = null)
    {
        start = start with { Y = space.HeightAt(start) }; // from up in the saddle he would see over walls
        var isSameGoal = _version == space.Ways.Version && Vector3.Distance(end, _end) <= Moved;
        if (isSameGoal && Vector3.Distance(start, _start) <= Moved)
        {
            if (_points.Count > 0) _points[0] = OnGround(start);
            return CollectionsMarshal.AsSpan(_points);
        }
        if (!isSameGoal) TurnTo(end);
        _start = start;
        var isOnLongWay = isSameGoal && runUp == null && Vector3.Distance(start, end) > LongWay;
        if (!isOnLongWay || !GoOn(start)) SearchAnew(start, runUp);
        Lay();
        return CollectionsMarshal.AsSpan(_points);
    }

    private void TurnTo(Vector3 end)
    {
        _version = space.Ways.Version;
        _end = end;
        _search.TurnTo(end);
    }

    private void SearchAnew(Vector3 start, RunUp? runUp)
    {
        if (runUp == null) _search.Find(start, _points);
        else RunUpTo(runUp, start);
        _searchedFrom = start;
        _way.Corners.Clear();
        _way.Corners.AddRange(_points);
        _left = _way.Length;
    }

    private void RunUpTo(RunUp goal, Vector3 start)
    {
        _points.Clear();
        if (goal.FindEntry(start) is { } entry)
        {
            _search.TurnTo(entry);
            _search.Find(start, _points);
        }
        else _points.Add(start);
        if (_points.Count > 0) goal.Continue(_points);
    }

    /// <summary>
    /// Keeps to the last way, from the furthest of its next corners that is in sight. False if that will not do any more, such as for
    /// somebody who has cut a corner and would be led back to it.
    /// </summary>
    private bool GoOn(Vector3 start)
    {
        if (Vector3.Distance(start, _searchedFrom) > FewSteps) return false;
        if (_way.Corners.Count == 0) return true; // a few steps bring nobody over a fence
        while (_way.Corners.Count > 3 && space.Ways.IsStraight(start, _way.Corners[2], isWide: true)) _way.Corners.RemoveAt(1);
        if (_way.Corners.Count < 2 || !space.Ways.IsStraight(start, _way.Corners[1])) return false;
        _way.Corners[0] = start;
        var left = _way.Length;
        if (left > _left + AStepBack) return false;
        _left = MathF.Min(_left, left);
        _points.Clear();
        _points.AddRange(_way.Corners);
        return true;
    }

    /// <summary>Takes out what doubles back, divides the rest, and lays it on the ground.</summary>
    private void Lay()
    {
        Tidy(_points);
        for (var pass = 0; pass < settings.SampleRate; pass++)
            for (var i = _points.Count - 1; i > 0; i--) _points.Insert(i, (_points[i - 1] + _points[i]) / 2);
        for (var i = 0; i < _points.Count; i++) _points[i] = OnGround(_points[i]);
    }

    private Vector3 OnGround(Vector3 point) => point with { Y = space.HeightAt(point) + settings.HeightOffset };

    internal static void Tidy(List<Vector3> points)
    {
        if (points.Count < 2) return;
        var kept = 1;
        for (var i = 1; i < points.Count; i++)
        {
            var point = points[i];
            if (Flat(point - points[kept - 1]).LengthSquared() <= SamePointSquared) continue;
            if (kept >= 2 && TurnsBack(points[kept - 2], points[kept - 1], point)) points[kept - 1] = point;
            else points[kept++] = point;
        }
        points.RemoveRange(kept, points.Count - kept);
    }

    private static bool TurnsBack(Vector3 from, Vector3 corner, Vector3 to)
    {
        var (before, after) = (Flat(corner - from), Flat(to - corner));
        var dot = Vector2.Dot(before, after);
        return dot < 0 && dot * dot >= BacktrackCos * BacktrackCos * before.LengthSquared() * after.LengthSquared();
    }
}
