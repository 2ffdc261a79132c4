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
    private readonly ShownWay _shown = new(space);
    private readonly Way _found = new();
    private Vector3 _start, _end, _searchedFrom;
    private int _version = -1;
    private float _left; // the least that there was of the way since it was searched

    public void Forget()
    {
        _version = -1;
        _shown.Forget();
    }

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
        var isInSight = runUp == null && _shown.Follow(start);
        if (!isSameGoal || !isInSight || Vector3.Distance(start, end) <= LongWay || !GoesOn(start)) SearchAnew(start, runUp);
        Lay();
        return CollectionsMarshal.AsSpan(_points);
    }

    private void TurnTo(Vector3 end)
    {
        _search.TurnTo(end);
        if (Vector3.Distance(end, _end) > Moved || !_shown.IsFree(_search)) _shown.Forget();
        _version = space.Ways.Version;
        _end = end;
    }

    /// <summary>Whether the last search still holds. It does not for somebody who has cut a corner and would be led back to it.</summary>
    private bool GoesOn(Vector3 start)
    {
        if (Vector3.Distance(start, _searchedFrom) > FewSteps || _shown.Length > _left + AStepBack) return false;
        _left = MathF.Min(_left, _shown.Length);
        return true;
    }

    private void SearchAnew(Vector3 start, RunUp? runUp)
    {
        if (runUp == null) _search.Find(start, _found.Corners);
        else RunUpTo(runUp, start);
        if (runUp != null || !_shown.IsAsGoodAs(_found)) _shown.Take(start, _found.Corners);
        _searchedFrom = start;
        _left = _shown.Length;
    }

    private void RunUpTo(RunUp goal, Vector3 start)
    {
        _found.Corners.Clear();
        if (goal.FindEntry(start) is { } entry)
        {
            _search.TurnTo(entry);
            _search.Find(start, _found.Corners);
        }
        else _found.Corners.Add(start);
        if (_found.Corners.Count > 0) goal.Continue(_found.Corners);
    }

    /// <summary>Takes out what doubles back, divides the rest, and lays it on the ground, or on the water through which one wades.</summary>
    private void Lay()
    {
        _points.Clear();
        _points.AddRange(_shown.Corners);
        Tidy(_points);
        for (var pass = 0; pass < settings.SampleRate; pass++)
            for (var i = _points.Count - 1; i > 0; i--) _points.Insert(i, (_points[i - 1] + _points[i]) / 2);
        for (var i = 0; i < _points.Count; i++) _points[i] = OnGround(_points[i]);
    }

    private Vector3 OnGround(Vector3 point) => point with { Y = space.HeightAt(point) + space.DepthAt(point) + settings.HeightOffset };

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
