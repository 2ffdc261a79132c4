using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// The free ground of a scene and the ways over it, made from the scene's own shapes and kept up when a building appears or
/// goes. Without a ground all is free, and every way is straight.
/// </summary>
public sealed class Ways
{
    private const float NearEnough = 0.8f; // a goal that close to free ground, such as a place at a counter, is walked to all the same

    private readonly Space _space;
    private readonly Foothold _foothold;
    private readonly List<Obstacle> _obstacles = [];
    private readonly List<Bulk> _standing = [];
    private readonly List<int> _cells = [], _ends = [];
    private readonly Dictionary<int, Exit?> _exits = [];
    private WayMap? _map;
    private WaySearch? _search;
    private int _exitsOf = -1; // the version

    internal Ways(Space space)
    {
        _space = space;
        _foothold = new(space);
    }

    /// <summary>Grows whenever the free ground changes.</summary>
    public int Version { get; private set; }

    /// <summary>Finds the shortest way. False when there is no free ground near the start at all.</summary>
    /// <param name="from">Where it begins.</param>
    /// <param name="to">Where it leads.</param>
    /// <param name="way">Is filled with it.</param>
    /// <param name="isWide">Rather goes a little round than through a gap between two things, or close along one.</param>
    /// <param name="isPolite">Rather goes round where somebody often stands, as a wide one does, too, and round a horse that stands there now.</param>
    public bool Find(Vector3 from, Vector3 to, Way way, bool isWide = false, bool isPolite = false)
    {
        _space.Refresh();
        way.Corners.Clear();
        way.IsComplete = true;
        if (_map is not { } map)
        {
            way.Corners.Add(from);
            way.Corners.Add(OnGround(to.X, to.Z));
            return true;
        }
        var start = _foothold.Find(map, from);
        if (start < 0) return way.IsComplete = false;
        var goal = map.NearestFree(Flat(to), map.RegionOf(start));
        way.IsComplete = IsAt(map, goal, Flat(to));
        way.Corners.Add(from);
        foreach (var corner in _foothold.Corners) Add(corner);
        if (!map.IsFree(Flat(from))) Add(map.Middle(start));
        if (!way.IsComplete && FindExit(map, start) is { } exit
            && map.NearestFree(Flat(to), map.RegionOf(exit.Outside)) is var beyond && IsAt(map, beyond, Flat(to)))
        {
            Lead(start, exit.Inside);
            Add(map.Middle(exit.Inside));
            foreach (var corner in exit.Corners) Add(corner);
            start = exit.Outside;
            Add(map.Middle(start));
            goal = beyond;
            way.IsComplete = true;
        }
        Lead(start, goal);
        if (way.IsComplete && !map.IsFree(Flat(to))) Add(map.Middle(goal));
        Add(way.IsComplete ? Flat(to) : map.Middle(goal));
        return true;

        void Add(Vector2 spot) => way.Corners.Add(OnGround(spot.X, spot.Y));

        void Lead(int first, int last)
        {
            if (map.Sees(first, last, isWide ? 0 : int.MaxValue, isPolite ? 0 : int.MaxValue)) return;
            _search!.Find(first, last, _cells, isWide, isPolite);
            AddCorners(map, way, isWide, isPolite);
        }
    }

    /// <summary>Finds the way to whichever of some spots is reached soonest, with room to both sides. False if none leads to any.</summary>
    public bool FindToAny(Vector3 from, List<Vector3> spots, Way way)
    {
        _space.Refresh();
        way.Corners.Clear();
        way.IsComplete = false;
        if (_map is not { } map || _foothold.Find(map, from) is not (>= 0 and var start)) return false;
        _ends.Clear();
        foreach (var spot in spots)
            if (map.IsFree(Flat(spot)) && map.CellAt(Flat(spot)) is var end && map.RegionOf(end) == map.RegionOf(start)) _ends.Add(end);
        if (_ends.Count == 0) return false;
        way.Corners.Add(from);
        foreach (var corner in _foothold.Corners) way.Corners.Add(OnGround(corner.X, corner.Y));
        if (!map.IsFree(Flat(from))) way.Corners.Add(MiddleOf(map, start));
        _search!.FindFromAny(_ends, start, _cells);
        _cells.Reverse();
        AddCorners(map, way, isWide: true);
        way.Corners.Add(MiddleOf(map, _cells[^1]));
        return way.IsComplete = true;
    }

    /// <summary>
    /// Finds the way past what stands right ahead, to wherever one has got on so far. False where nothing stands there, or nothing leads on.
    /// </summary>
    /// <param name="from">Where it begins.</param>
    /// <param name="steering">Where it is to lead.</param>
    /// <param name="reach">How far ahead it has to lead.</param>
    /// <param name="aside">How far it may stray from the straight line.</param>
    /// <param name="way">Is filled with it.</param>
    public bool FindPast(Vector3 from, in Steering steering, float reach, float aside, Way way)
    {
        _space.Refresh();
        way.Corners.Clear();
        way.IsComplete = false;
        if (_map is not { } map || _foothold.Find(map, from) is not (>= 0 and var start)) return false;
        if (_foothold.Corners.Count == 0 && map.Sees(start, map.CellAt(Flat(from + steering.Ahead * reach)))) return false;
        _search!.FindAhead(start, steering, reach, aside, _cells);
        if (_cells.Count < 2) return false;
        way.Corners.Add(from);
        foreach (var corner in _foothold.Corners) way.Corners.Add(OnGround(corner.X, corner.Y));
        AddCorners(map, way, isWide: true);
        way.Corners.Add(MiddleOf(map, _cells[^1]));
        return way.IsComplete = true;
    }

    /// <summary>The nearest spot where a figure can stand.</summary>
    public Vector3 NearestFree(Vector3 point)
    {
        _space.Refresh();
        if (_map is not { } map || map.IsFree(Flat(point))) return OnGround(point.X, point.Z);
        var cell = map.NearestFree(Flat(point));
        if (cell < 0) return point;
        var middle = map.Middle(cell);
        return OnGround(middle.X, middle.Y);
    }

    /// <summary>How far it is to what stands ahead, and no more than a few lengths.</summary>
    public float FreeMetres(Vector3 from, Vector3 ahead)
    {
        const float Most = 4, Step = 0.25f;
        var free = 0f;
        while (free < Most && IsFree(from + ahead * free)) free += Step;
        return free;
    }

    /// <summary>Whether an upright line through the point meets ground on which one can stand.</summary>
    public bool IsFree(Vector3 point)
    {
        _space.Refresh();
        return _map?.IsFree(Flat(point)) ?? true;
    }

    /// <summary>Whether any way leads from one point to the other. Much cheaper than finding it.</summary>
    public bool IsReachable(Vector3 from, Vector3 to)
    {
        _space.Refresh();
        if (_map is not { } map || map.NearestFree(Flat(from)) is not (>= 0 and var start)) return _map == null;
        var end = map.NearestFree(Flat(to), map.RegionOf(start));
        return IsAt(map, end, Flat(to));
    }

    /// <summary>Whether one can walk straight from one point to the other.</summary>
    public bool IsStraight(Vector3 from, Vector3 to, bool isWide = false, bool isPolite = false) => _map is not { } map
        || map.Sees(map.CellAt(Flat(from)), map.CellAt(Flat(to)), isWide ? 0 : int.MaxValue, isPolite ? 0 : int.MaxValue);

    /// <summary>Whether neither water nor a brink lies between two points. What the first one itself lies in does not count.</summary>
    public bool IsWhole(Vector3 from, Vector3 to) => _map is not { } map || map.IsWhole(Flat(from), Flat(to));

    internal bool IsFreeNow(Vector2 spot) => _map?.IsFree(spot) ?? true;

    /// <summary>A new ground has come, or the old one is gone.</summary>
    internal void Renew()
    {
        Version++;
        _map = _space.Ground is { } ground ? new WayMap(ground) : null;
        _search = _map == null ? null : new WaySearch(_map);
        foreach (var one in _obstacles) _map?.Paint(one, 1);
        foreach (var one in _standing) _map?.Paint(one.Stands, 1);
    }

    /// <summary>A part of the ground itself has changed.</summary>
    internal void Survey(Vector2 middle, float reach)
    {
        _map?.Survey(middle - new Vector2(reach), middle + new Vector2(reach));
        Version++;
    }

    /// <summary>An obstacle has come or moved.</summary>
    internal void Fill(Obstacle one)
    {
        if (!one.BlocksWays || one.IsPainted && one.Painted == one.Form) return;
        Clear(one);
        one.Painted = one.Form;
        one.IsPainted = true;
        _obstacles.Add(one);
        _map?.Paint(one, 1);
        Version++;
    }

    internal void Clear(Obstacle one)
    {
        if (!one.IsPainted) return;
        one.IsPainted = false;
        _obstacles.Remove(one);
        _map?.Paint(one, -1);
        Version++;
    }

    /// <summary>A long body has come to stand. Ways that lead on there are still good, and whoever meets it looks for another one.</summary>
    internal void Fill(Bulk one)
    {
        if (one.Stands == one.Spine) return;
        Clear(one);
        one.Stands = one.Spine;
        _standing.Add(one);
        _map?.Paint(one.Stands, 1);
    }

    internal void Clear(Bulk one)
    {
        if (one.Stands == default) return;
        _map?.Paint(one.Stands, -1);
        _standing.Remove(one);
        one.Stands = default;
    }

    /// <summary>Where the way over the cells that were found last has to turn.</summary>
    private void AddCorners(WayMap map, Way way, bool isWide, bool isPolite = false)
    {
        for (int i = 1, corner = _cells[0], tight = CountTight(corner); i < _cells.Count - 1; i++)
        {
            tight += CountTight(_cells[i]);
            var most = tight + CountTight(_cells[i + 1]);
            if (map.Sees(corner, _cells[i + 1], isWide ? most : int.MaxValue, isPolite ? most : int.MaxValue)) continue;
            corner = _cells[i];
            tight = CountTight(corner);
            way.Corners.Add(MiddleOf(map, corner));
        }

        // A straight line touches up to twice as many cells as a way has steps.
        int CountTight(int cell) => (isWide ? map.IsNarrow(cell) : isPolite && (map.IsAvoided(cell) || map.IsStoodOn(cell))) ? 2 : 0;
    }

    /// <summary>It is looked for once in each region, for as long as nothing changes.</summary>
    private Exit? FindExit(WayMap map, int start)
    {
        if (_exitsOf != Version) _exits.Clear();
        _exitsOf = Version;
        var region = map.RegionOf(start);
        if (!_exits.TryGetValue(region, out var exit)) _exits[region] = exit = _foothold.FindExit(map, region);
        return exit;
    }

    /// <summary>Whether a cell is as good as the goal itself. One on the other side of a fence is not, however near.</summary>
    private static bool IsAt(WayMap map, int cell, Vector2 goal) =>
        Vector2.Distance(map.Middle(cell), goal) < NearEnough && map.RegionOf(map.NearestFree(goal)) == map.RegionOf(cell);

    private Vector3 MiddleOf(WayMap map, int cell) => OnGround(map.Middle(cell).X, map.Middle(cell).Y);

    private Vector3 OnGround(float x, float z) => new(x, _space.HeightAt(new(x, 0, z)), z);
}
