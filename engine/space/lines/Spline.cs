using System.Numerics;

namespace Engine;

/// <summary>
/// A line through waypoints, in the world. Places on it are told as a distance in metres, as a fraction from 0 to 1, or in
/// waypoints: 2.4 is 40 % of the way from waypoint 2 to waypoint 3.
/// </summary>
public sealed class Spline
{
    private const int StepsEach = 16;

    private readonly Vector3[] _points;
    private readonly Vector3[] _fine; // the line in short pieces
    private readonly float[] _distances; // from the start to each of them

    public Spline(ReadOnlySpan<Vector3> points, bool isSmooth = true, bool isLooped = false)
    {
        if (points.Length < 2) throw new ArgumentException("A line needs two points.");
        _points = [.. points];
        IsLooped = isLooped;
        var pieces = isLooped ? points.Length : points.Length - 1;
        var steps = isSmooth ? StepsEach : 1;
        StepsAPiece = steps;
        _fine = new Vector3[pieces * steps + 1];
        _distances = new float[pieces * steps + 1];
        for (var i = 0; i < _fine.Length; i++)
        {
            _fine[i] = On(i / steps, (float)(i % steps) / steps, isSmooth);
            if (i > 0) _distances[i] = _distances[i - 1] + Vector3.Distance(_fine[i - 1], _fine[i]);
        }
    }

    private int StepsAPiece { get; }

    public IReadOnlyList<Vector3> Points => _points;

    /// <summary>Points that report who passes them.</summary>
    public List<SplineMark> Marks { get; } = [];

    public bool IsLooped { get; }

    public float Length => _distances[^1];

    /// <summary>The last place in waypoints.</summary>
    public float LastWaypoint => (float)(_fine.Length - 1) / StepsAPiece;

    public Vector3 At(float distance)
    {
        var (piece, share) = Piece(distance);
        return Vector3.Lerp(_fine[piece], _fine[piece + 1], share);
    }

    /// <summary>So many metres to the right of the line.</summary>
    public Vector3 Beside(float distance, float right) =>
        right == 0 ? At(distance) : At(distance) + Vector3.Cross(Vector3.UnitY, DirectionAt(distance)) * right;

    public Vector3 AtFraction(float fraction) => At(fraction * Length);

    public Vector3 DirectionAt(float distance)
    {
        var (piece, share) = Piece(distance);
        var own = Way(piece);
        if (share > 0.5f && piece + 2 < _fine.Length) return Vector3.Normalize(Vector3.Lerp(own, Way(piece + 1), share - 0.5f));
        return share < 0.5f && piece > 0 ? Vector3.Normalize(Vector3.Lerp(own, Way(piece - 1), 0.5f - share)) : own;
    }

    /// <summary>Wrapped into the line when it is looped, else held at its ends.</summary>
    public float Keep(float distance) => Keep(distance, Length);

    public float KeepWaypoint(float waypoint) => Keep(waypoint, LastWaypoint);

    public float ToWaypoint(float distance)
    {
        var (piece, share) = Piece(distance);
        return (piece + share) / StepsAPiece;
    }

    public float ToDistance(float waypoint)
    {
        var at = KeepWaypoint(waypoint) * StepsAPiece;
        var piece = Math.Min((int)at, _fine.Length - 2);
        return float.Lerp(_distances[piece], _distances[piece + 1], at - piece);
    }

    /// <summary>The fraction of the place on the line that is nearest to a point.</summary>
    public float Nearest(Vector3 point)
    {
        var best = 0f;
        var shortest = float.MaxValue;
        for (var i = 0; i < _fine.Length - 1; i++)
        {
            var way = _fine[i + 1] - _fine[i];
            var share = Segments.Share(_fine[i], _fine[i + 1], point);
            var distance = Vector3.DistanceSquared(_fine[i] + way * share, point);
            if (distance < shortest)
            {
                best = float.Lerp(_distances[i], _distances[i + 1], share);
                shortest = distance;
            }
        }
        return best / Length;
    }

    /// <summary>Tells a trigger of every follower that passes the place on the line that is nearest to a point.</summary>
    public void AddTrigger(Vector3 point, ISplineTrigger trigger)
    {
        var mark = new SplineMark(Nearest(point));
        mark.Passed += trigger.OnCross;
        Marks.Add(mark);
    }

    private float Keep(float at, float end) => IsLooped ? at - MathF.Floor(at / end) * end : Math.Clamp(at, 0, end);

    private (int Piece, float Share) Piece(float distance)
    {
        distance = distance == Length ? distance : Keep(distance);
        var found = Array.BinarySearch(_distances, distance);
        var piece = Math.Clamp(found < 0 ? ~found - 1 : found, 0, _fine.Length - 2);
        return (piece, Math.Clamp((distance - _distances[piece]) / MathF.Max(_distances[piece + 1] - _distances[piece], 1e-9f), 0, 1));
    }

    private Vector3 Way(int piece) => Vector3.Normalize(_fine[piece + 1] - _fine[piece]);

    private Vector3 On(int piece, float share, bool isSmooth)
    {
        var b = Point(piece);
        var c = Point(piece + 1);
        return isSmooth ? CatmullRom.At(Point(piece - 1), b, c, Point(piece + 2), share) : Vector3.Lerp(b, c, share);
    }

    private Vector3 Point(int index) => IsLooped ? _points[(index + _points.Length) % _points.Length] : _points[Math.Clamp(index, 0, _points.Length - 1)];
}
