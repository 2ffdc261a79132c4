using System.Runtime.InteropServices;
using static Engine.Flattening;

namespace GameModules.Services.PathRendererService;

/// <summary>
/// Finds the points of the guide line: straight to what is near and in sight, else along the ways, to the goal itself or to
/// the best spot beside it. It searches anew only when something has moved, and on a long way only every few steps.
/// </summary>
internal sealed class PathFinder(Space space, PathRendererSettings settings)
{
    private const float Lift = 0.5f; // of a line of sight above the ground
    private const float SamePointSquared = 0.0001f, BacktrackCos = 0.85f;
    private const float Bulk = 1.1f, ArmsLength = 2.2f; // metres from the middle of a solid goal: to its surface, and to whoever touches it
    private const float Moved = 0.1f, LongWay = 8, FewSteps = 2.5f; // metres

    private static readonly Vector3[] Around = [.. Enumerable.Range(0, 8)
        .Select(i => new Vector3(MathF.Cos(i * MathF.PI / 4), 0, MathF.Sin(i * MathF.PI / 4)))];

    private readonly Way _way = new();
    private readonly List<Vector3> _points = [], _best = [], _corners = [];
    private Vector3 _start, _end, _searchedFrom;
    private Vector3? _beside;
    private int _version = -1;

    public void Forget() => _version = -1;

    public ReadOnlySpan<Vector3> Find(Vector3 start, Vector3 end, RunUp? runUp = null)
    {
        var isSameGoal = _version == space.Ways.Version && Vector3.Distance(end, _end) <= Moved;
        if (!isSameGoal || Vector3.Distance(start, _start) > Moved)
        {
            var isOnLongWay = isSameGoal && runUp == null && Vector3.Distance(start, end) > LongWay;
            if (!isOnLongWay)
            {
                _version = space.Ways.Version;
                _end = end;
                _beside = null;
            }
            _start = start;
            if (!isOnLongWay || !GoOn(start)) SearchAnew(start, end, runUp);
            Lay();
        }
        else if (_points.Count > 0) _points[0] = OnGround(start);
        return CollectionsMarshal.AsSpan(_points);
    }

    private void SearchAnew(Vector3 start, Vector3 end, RunUp? runUp)
    {
        if (runUp == null) Search(start, end);
        else Search(start, runUp);
        _searchedFrom = start;
        _corners.Clear();
        _corners.AddRange(_points);
    }

    /// <summary>Keeps to the last way, from the furthest of its next corners that is in sight. False if that will not do any more.</summary>
    private bool GoOn(Vector3 start)
    {
        if (Vector3.Distance(start, _searchedFrom) > FewSteps) return false;
        if (_corners.Count == 0) return true; // a few steps bring nobody over a fence
        while (_corners.Count > 3 && space.Ways.IsStraight(start, _corners[2])) _corners.RemoveAt(1);
        if (_corners.Count < 2 || !space.Ways.IsStraight(start, _corners[1])) return false;
        _corners[0] = start;
        _points.Clear();
        _points.AddRange(_corners);
        return true;
    }

    private void Search(Vector3 start, RunUp runUp)
    {
        _points.Clear();
        if (runUp.FindEntry(start) is { } entry) Search(start, entry);
        else _points.Add(start);
        if (_points.Count > 0) runUp.Continue(_points);
    }

    private void Search(Vector3 start, Vector3 end)
    {
        _points.Clear();
        var direct = settings.ComplexPointSearchRadius + settings.DirectPathDistanceOffset;
        var distance = Vector3.Distance(start, end);
        var isBesideSolid = distance <= ArmsLength && !space.Ways.IsFree(end); // who touches the bush is not sent around it
        if (direct > 0 && distance <= direct && (isBesideSolid || Sees(start, end)))
        {
            _points.Add(start);
            _points.Add(end);
            return;
        }
        if (_beside is { } spot && Reach(start, spot, end)) Take(end); // from afar the best side stays the same
        else if (!space.Ways.IsFree(end) && Reach(start, FacingSide(start, end), end) || Reach(start, end, end)) Take(end);
        else Beside(start, end);
    }

    /// <summary>The way to the middle of something solid may end on any side of it, and would then lead around a fence instead of over it.</summary>
    private Vector3 FacingSide(Vector3 start, Vector3 end) =>
        space.Ways.NearestFree(Vector3.Lerp(end, start, MathF.Min(1, settings.ComplexPointSearchRadius / Vector3.Distance(start, end))));

    /// <summary>The shortest way to one of the spots around the goal from which it is in sight.</summary>
    private void Beside(Vector3 start, Vector3 end)
    {
        var shortest = float.MaxValue;
        _best.Clear();
        foreach (var side in Around)
        {
            var spot = space.Ways.NearestFree(end + side * settings.ComplexPointSearchRadius);
            if (!Reach(start, spot, end) || _way.Length >= shortest) continue;
            shortest = _way.Length;
            _beside = spot;
            _best.Clear();
            _best.AddRange(_way.Corners);
        }
        if (_best.Count == 0) return;
        _points.AddRange(_best);
        _points.Add(end);
    }

    private bool Reach(Vector3 start, Vector3 spot, Vector3 goal)
    {
        if (!space.Ways.Find(start, spot, _way) || _way.Corners is not [.., var last]) return false;
        return Vector3.Distance(last with { Y = spot.Y }, spot) <= settings.PartialPathCheckDistance && Sees(last, goal);
    }

    private void Take(Vector3 end)
    {
        _points.AddRange(_way.Corners);
        if (Vector3.DistanceSquared(_points[^1], end) > SamePointSquared) _points.Add(end);
    }

    /// <summary>A goal that is solid itself, such as a crate to break, is in sight when its surface is.</summary>
    private bool Sees(Vector3 from, Vector3 goal)
    {
        if (space.Ways.IsFree(goal)) return IsClear(from, goal);
        var distance = Vector3.Distance(from, goal);
        return distance <= Bulk || IsClear(from, Vector3.Lerp(goal, from, Bulk / distance));
    }

    private bool IsClear(Vector3 from, Vector3 to) =>
        Vector3.DistanceSquared(from, to) < SamePointSquared
            || space.IsClear(from + new Vector3(0, Lift, 0), to + new Vector3(0, Lift, 0), settings.ColliderLayerMask);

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
