using System.Numerics;

namespace Engine;

/// <summary>A fine grid of where a figure can stand. Cells that hang together share a region.</summary>
internal sealed class WayMap
{
    private const float Cell = 0.25f, Knee = 0.35f, Head = 1.7f;

    /// <summary>Kept clear around the middle of a cell. Halfway to the next one that still leaves room for the widest walker.</summary>
    private const float Radius = 0.345f;

    private const float Elbows = 0.8f; // metres around the middle of a cell; with anything nearer it is narrow there

    public static readonly BodySize Widest = new(0.32f, Head, Knee);

    private readonly Ground _ground;
    private readonly short[] _taken; // how many things stand in the way there
    private readonly short[] _beside; // how many one would brush there
    private readonly short[] _avoided; // where somebody often stands
    private readonly short[] _stoodOn; // where one would walk through a horse that stands there now
    private readonly bool[] _isGap; // the ground itself does not carry there, which counts as one of them
    private readonly int[] _regions;
    private readonly List<int> _sizes = []; // in cells, of each region
    private readonly Stack<int> _open = new();
    private bool _areRegionsOld = true;

    public WayMap(Ground ground)
    {
        _ground = ground;
        var size = (ground.High - ground.Low) / Cell;
        Width = Math.Max(1, (int)size.X);
        Depth = Math.Max(1, (int)size.Y);
        _taken = new short[Width * Depth];
        _beside = new short[Width * Depth];
        _avoided = new short[Width * Depth];
        _stoodOn = new short[Width * Depth];
        _regions = new int[Width * Depth];
        _isGap = new bool[Width * Depth];
        Survey(ground.Low, ground.High);
    }

    public int Width { get; }

    public int Depth { get; }

    public int Count => _taken.Length;

    /// <summary>Grows with whatever may lead a way elsewhere, be it only a horse that has come to stand.</summary>
    public int Version { get; private set; }

    public bool IsFree(int cell) => _taken[cell] == 0;

    public bool IsNarrow(int cell) => _beside[cell] != 0;

    public bool IsAvoided(int cell) => _avoided[cell] != 0;

    public bool IsStoodOn(int cell) => _stoodOn[cell] != 0;

    public bool IsFree(Vector2 spot)
    {
        var at = (spot - _ground.Low) / Cell;
        return at.X >= 0 && at.Y >= 0 && at.X < Width && at.Y < Depth && _taken[(int)at.Y * Width + (int)at.X] == 0;
    }

    public Vector2 Middle(int cell) => _ground.Low + new Vector2(cell % Width + 0.5f, cell / Width + 0.5f) * Cell;

    /// <summary>The cell at a spot, or the nearest one at the edge.</summary>
    public int CellAt(Vector2 spot)
    {
        var at = (spot - _ground.Low) / Cell;
        return Math.Clamp((int)at.Y, 0, Depth - 1) * Width + Math.Clamp((int)at.X, 0, Width - 1);
    }

    /// <summary>Asks the ground where it carries, between two corners.</summary>
    public void Survey(Vector2 low, Vector2 high)
    {
        Version++;
        var (first, last) = (CellAt(low), CellAt(high));
        for (var z = first / Width; z <= last / Width; z++)
            for (var cell = z * Width + first % Width; cell <= z * Width + last % Width; cell++)
            {
                var isGap = !_ground.IsWalkable(Middle(cell).X, Middle(cell).Y);
                if (isGap != _isGap[cell]) _taken[cell] += (short)(isGap ? 1 : -1);
                _isGap[cell] = isGap;
            }
        _areRegionsOld = true;
    }

    /// <summary>Adds or takes away a thing and the room that a figure keeps from it.</summary>
    public void Paint(Obstacle one, short by)
    {
        Version++;
        var form = one.Painted;
        var height = _ground.Height(form.Center.X, form.Center.Z);
        if (form.Top <= height + Knee || form.Bottom >= height + Head) return;
        var reach = form.Reach + new Vector2(Elbows);
        var (low, high) = ((form.Middle - reach - _ground.Low) / Cell, (form.Middle + reach - _ground.Low) / Cell);
        for (var z = Math.Max(0, (int)low.Y); z <= Math.Min(Depth - 1, (int)high.Y); z++)
            for (var x = Math.Max(0, (int)low.X); x <= Math.Min(Width - 1, (int)high.X); x++)
            {
                var distance = form.Away(Middle(z * Width + x)).LengthSquared();
                if (distance < Elbows * Elbows) _beside[z * Width + x] += by;
                if (distance < Radius * Radius) (one.IsOnlyAvoided ? _avoided : _taken)[z * Width + x] += by;
            }
        _areRegionsOld = true;
    }

    /// <summary>Adds or takes away a long body that stands there for a while. It closes no way.</summary>
    public void Paint(Spine one, short by)
    {
        Version++;
        var reach = new Vector2(one.Room);
        var low = (Vector2.Min(one.Back, one.Front) - reach - _ground.Low) / Cell;
        var high = (Vector2.Max(one.Back, one.Front) + reach - _ground.Low) / Cell;
        for (var z = Math.Max(0, (int)low.Y); z <= Math.Min(Depth - 1, (int)high.Y); z++)
            for (var x = Math.Max(0, (int)low.X); x <= Math.Min(Width - 1, (int)high.X); x++)
            {
                var middle = Middle(z * Width + x);
                if (Segments.Distance(one.Back, one.Front, middle) < one.Room) _stoodOn[z * Width + x] += by;
            }
    }

    public int RegionOf(int cell)
    {
        if (_areRegionsOld) FindRegions();
        return _regions[cell];
    }

    /// <summary>In cells. Region 0 is the ground on which nobody can stand, and counts as nothing.</summary>
    public int SizeOf(int region) => region == 0 ? 0 : _sizes[region - 1];

    public bool IsLargest(int region)
    {
        foreach (var size in _sizes)
            if (size > SizeOf(region)) return false;
        return true;
    }

    /// <summary>Whether something stands right beside a free cell.</summary>
    public bool IsAtEdge(int cell)
    {
        var column = cell % Width;
        return column == 0 || column == Width - 1 || cell < Width || cell >= Count - Width
            || _taken[cell - 1] != 0 || _taken[cell + 1] != 0 || _taken[cell - Width] != 0 || _taken[cell + Width] != 0;
    }

    /// <summary>The free cell nearest to a spot, if need be in a certain region; -1 when there is none.</summary>
    public int NearestFree(Vector2 spot, int region = 0)
    {
        if (_areRegionsOld) FindRegions();
        var own = CellAt(spot);
        var column = own % Width;
        var row = own / Width;
        var best = -1;
        var shortest = float.MaxValue;
        for (var ring = 0; ring < Math.Max(Width, Depth) && (ring - 1) * Cell < shortest; ring++)
            for (var z = Math.Max(0, row - ring); z <= Math.Min(Depth - 1, row + ring); z++)
            {
                var isSide = z == row - ring || z == row + ring;
                for (var x = column - ring; x <= column + ring; x += isSide || ring == 0 ? 1 : 2 * ring)
                {
                    if (x < 0 || x >= Width || _taken[z * Width + x] != 0 || region != 0 && _regions[z * Width + x] != region) continue;
                    var distance = Vector2.Distance(Middle(z * Width + x), spot);
                    if (distance < shortest)
                    {
                        best = z * Width + x;
                        shortest = distance;
                    }
                }
            }
        return best;
    }

    /// <summary>Whether all cells on the straight line between two are free.</summary>
    /// <param name="from">The first of them.</param>
    /// <param name="to">The last one.</param>
    /// <param name="narrow">How many of them may be narrow.</param>
    /// <param name="avoided">And how many may be where somebody stands, or often does.</param>
    public bool Sees(int from, int to, int narrow = int.MaxValue, int avoided = int.MaxValue)
    {
        var x = from % Width;
        var z = from / Width;
        var endX = to % Width;
        var endZ = to / Width;
        var (wayX, wayZ) = (Math.Abs(endX - x), Math.Abs(endZ - z));
        var stepX = Math.Sign(endX - x);
        var stepZ = Math.Sign(endZ - z);
        var lean = wayX - wayZ;
        for (var left = wayX + wayZ; ; left--)
        {
            if (_taken[z * Width + x] != 0 || _beside[z * Width + x] != 0 && --narrow < 0) return false;
            if ((_avoided[z * Width + x] | _stoodOn[z * Width + x]) != 0 && --avoided < 0) return false;
            if (left <= 0) return true;
            if (lean == 0) // exactly through a corner: both neighbours have to be free
            {
                if (_taken[z * Width + x + stepX] != 0 || _taken[(z + stepZ) * Width + x] != 0) return false;
                x += stepX;
                z += stepZ;
                left--;
                lean += 2 * (wayX - wayZ);
            }
            else if (lean > 0) (x, lean) = (x + stepX, lean - 2 * wayZ);
            else (z, lean) = (z + stepZ, lean + 2 * wayX);
        }
    }

    /// <summary>Whether the ground carries all along a straight line, once it does.</summary>
    public bool IsWhole(Vector2 from, Vector2 to)
    {
        var steps = (int)(Vector2.Distance(from, to) / Cell) + 1;
        var carries = false;
        for (var i = 0; i <= steps; i++)
        {
            var isGap = _isGap[CellAt(Vector2.Lerp(from, to, (float)i / steps))];
            if (isGap && carries) return false;
            carries |= !isGap;
        }
        return true;
    }

    private void FindRegions()
    {
        _areRegionsOld = false;
        Array.Clear(_regions);
        _sizes.Clear();
        var last = 0;
        for (var i = 0; i < _taken.Length; i++)
        {
            if (_taken[i] != 0 || _regions[i] != 0) continue;
            _regions[i] = ++last;
            _open.Push(i);
            _sizes.Add(0);
            while (_open.TryPop(out var cell))
            {
                _sizes[last - 1]++;
                var (x, z) = (cell % Width, cell / Width);
                if (x > 0) Reach(cell - 1);
                if (x < Width - 1) Reach(cell + 1);
                if (z > 0) Reach(cell - Width);
                if (z < Depth - 1) Reach(cell + Width);
            }
        }

        void Reach(int cell)
        {
            if (_taken[cell] != 0 || _regions[cell] != 0) return;
            _regions[cell] = last;
            _open.Push(cell);
        }
    }
}
