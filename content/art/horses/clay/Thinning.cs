namespace Content.Art.Horses;

/// <summary>Makes a surface coarser where it is flat: the two ends of the edge whose loss shows least become one point, again and again.</summary>
internal sealed class Thinning
{
    private const float Straight = 0.08f; // what a metre of edge costs where nothing bends
    private const float Upright = 0.3f; // the cosine by which a triangle may tilt at most
    private const int Gone = int.MinValue / 2; // no sum of changes comes near it

    private readonly Surface _surface;
    private readonly Func<Vector3, float> _care;
    private readonly Vector3[] _normals;
    private readonly List<int>[] _trianglesAt;
    private readonly int[] _changes; // of each point: they tell which edges in the queue are out of date
    private readonly PriorityQueue<(int A, int B, int Changes), float> _edges = new();
    private readonly List<int> _ring = [], _otherRing = [];
    private int _left;

    private Thinning(Surface surface, Func<Vector3, float> care)
    {
        _surface = surface;
        _care = care;
        _left = surface.Count;
        _normals = new Vector3[Points.Count];
        _changes = new int[Points.Count];
        _trianglesAt = [.. Points.Select(static _ => new List<int>(8))];
        for (var triangle = 0; triangle < surface.Count; triangle++)
            foreach (var point in surface.CornersOf(triangle))
            {
                _trianglesAt[point].Add(triangle);
                _normals[point] += surface.Facing(triangle);
            }
        foreach (ref var normal in _normals.AsSpan()) normal = Vector3.Normalize(normal);
    }

    private List<Vector3> Points => _surface.Points;

    /// <summary>Until only so many triangles are left. Where care is high, more of them stay.</summary>
    public static void Thin(Surface surface, int wanted, Func<Vector3, float> care) => new Thinning(surface, care).Run(wanted);

    private void Run(int wanted)
    {
        for (var triangle = 0; triangle < _surface.Count; triangle++) OfferEdges(_surface.CornersOf(triangle));
        while (_left > wanted && _edges.TryDequeue(out var edge, out _))
        {
            var (a, b, changes) = edge;
            if (changes == _changes[a] + _changes[b] && CanJoin(a, b)) Join(a, b);
        }
        _surface.Compact();
    }

    /// <summary>Each edge belongs to two triangles, and runs upward in one of them.</summary>
    private void OfferEdges(ReadOnlySpan<int> corners)
    {
        for (var i = 0; i < corners.Length; i++)
            if (corners[i] < corners[(i + 1) % corners.Length]) Offer(corners[i], corners[(i + 1) % corners.Length]);
    }

    private void Offer(int a, int b)
    {
        var bend = Vector3.Distance(_normals[a], _normals[b]) + Straight;
        _edges.Enqueue((a, b, _changes[a] + _changes[b]), Vector3.Distance(Points[a], Points[b]) * bend * _care(Middle(a, b)));
    }

    private Vector3 Middle(int a, int b) => (Points[a] + Points[b]) / 2;

    /// <summary>With more than two neighbours in common, the surface would be pinched there.</summary>
    private bool CanJoin(int a, int b)
    {
        FindNeighbours(a, _ring);
        FindNeighbours(b, _otherRing);
        var shared = 0;
        foreach (var point in _ring)
            if (_otherRing.Contains(point)) shared++;
        return shared == 2 && !TipsOver(a, b) && !TipsOver(b, a);
    }

    /// <summary>Whether a triangle that stays would, once the point has moved half way to the other.</summary>
    private bool TipsOver(int point, int other)
    {
        var (from, to) = (Points[point], Middle(point, other));
        foreach (var triangle in _trianglesAt[point])
        {
            if (_surface.CornersOf(triangle).Contains(other)) continue;
            var before = _surface.Facing(triangle);
            Points[point] = to;
            var after = _surface.Facing(triangle);
            Points[point] = from;
            if (Vector3.Dot(before, after) < Upright * before.Length() * after.Length()) return true;
        }
        return false;
    }

    private void Join(int kept, int lost)
    {
        Points[kept] = Middle(kept, lost);
        _normals[kept] = Vector3.Normalize(_normals[kept] + _normals[lost]);
        _changes[kept]++;
        _changes[lost] = Gone;
        foreach (var triangle in _trianglesAt[lost])
        {
            var corners = _surface.CornersOf(triangle);
            if (corners.Contains(kept)) Remove(triangle, lost);
            else
            {
                corners.Replace(lost, kept);
                _trianglesAt[kept].Add(triangle);
            }
        }
        FindNeighbours(kept, _ring);
        foreach (var neighbour in _ring) Offer(kept, neighbour);
    }

    /// <param name="lost">Its list is being gone through, and is never read again.</param>
    private void Remove(int triangle, int lost)
    {
        foreach (var point in _surface.CornersOf(triangle))
            if (point != lost) _trianglesAt[point].Remove(triangle);
        _surface.Remove(triangle);
        _left--;
    }

    private void FindNeighbours(int point, List<int> found)
    {
        found.Clear();
        foreach (var triangle in _trianglesAt[point])
            foreach (var corner in _surface.CornersOf(triangle))
                if (corner != point && !found.Contains(corner)) found.Add(corner);
    }
}
