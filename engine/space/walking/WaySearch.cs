using System.Numerics;

namespace Engine;

/// <summary>
/// Searches a map from cell to cell, with the goal in view: a way may be a little longer than the shortest one, and is found
/// many times faster. Only a wide one, which is shown to the player, is the best there is. All memory is used again for the next search.
/// </summary>
internal sealed class WaySearch(WayMap map)
{
    private const int Straight = 5, Diagonal = 7; // whole numbers that are nearly as 1 to the root of 2
    private const int Squeezing = 3; // what a narrow cell costs more, for who would rather go round it
    private const int Pushing = 20; // and one where somebody often stands
    private const int SteppingAside = 5; // the same for who is at work, and takes a few steps round, but no long way
    private const int GoingRound = 12; // and what he rather walks than through a horse

    private readonly Step[] _steps = new Step[map.Count];
    private readonly List<(int Cell, int Next)> _entries = []; // what is still to be looked at, in one chain for each estimate
    private readonly List<int> _chains = [];
    private readonly List<int> _found = [];
    private (int Start, int Goal, bool IsWide, bool IsPolite, int Version) _foundFor;
    private int _number, _lowest, _goalX, _goalZ, _squeezing, _pushing, _goingRound, _haste;

    /// <summary>The cells from the start to the goal, which must hang together. Whoever asks in each frame has often not left his cell.</summary>
    public void Find(int start, int goal, List<int> cells, bool isWide, bool isPolite)
    {
        var asked = (start, goal, isWide, isPolite, map.Version);
        if (asked != _foundFor)
        {
            Begin(goal, isWide, isPolite);
            Reach(start);
            Search(goal, _found);
            _foundFor = asked;
        }
        cells.Clear();
        cells.AddRange(_found);
    }

    /// <summary>The cells from the one of several starts that is nearest to the goal, with room to both sides.</summary>
    public void FindFromAny(List<int> starts, int goal, List<int> cells)
    {
        Begin(goal, isWide: true);
        foreach (var start in starts) Reach(start);
        Search(goal, cells);
    }

    /// <summary>
    /// The cells to wherever one has got so much further ahead, without straying further than that to either side, nor back. None if nothing
    /// leads there.
    /// </summary>
    public void FindAhead(int start, in Steering steering, float reach, float aside, List<int> cells)
    {
        var (from, ahead) = (map.Middle(start), Flattening.Flat(steering.Ahead));
        cells.Clear();
        Begin(map.CellAt(from + ahead * reach), isWide: true);
        Reach(start);
        while (Take() is >= 0 and var cell)
        {
            var way = map.Middle(cell) - from;
            var forward = Vector2.Dot(way, ahead);
            if (forward >= reach)
            {
                Trace(cell, cells);
                return;
            }
            if (steering.Allows(way) && MathF.Abs(way.X * ahead.Y - way.Y * ahead.X) <= aside) Expand(cell);
        }
    }

    private void Begin(int goal, bool isWide, bool isPolite = false)
    {
        _squeezing = isWide ? Squeezing : 0;
        _pushing = isWide ? Pushing : isPolite ? SteppingAside : 0;
        _goingRound = isPolite ? GoingRound : 0;
        _haste = isWide ? 0 : 1;
        _entries.Clear();
        _chains.Clear();
        _number++;
        _goalX = goal % map.Width;
        _goalZ = goal / map.Width;
        _lowest = int.MaxValue;
    }

    private void Search(int goal, List<int> cells)
    {
        cells.Clear();
        while (Take() is var cell && cell != goal) Expand(cell);
        Trace(goal, cells);
    }

    private void Trace(int goal, List<int> cells)
    {
        var last = goal;
        for (; last != _steps[last].Before; last = _steps[last].Before) cells.Add(last);
        cells.Add(last);
        cells.Reverse();
    }

    private void Reach(int start) => Reach(start % map.Width, start / map.Width, start, 0);

    private void Expand(int cell)
    {
        ref var step = ref _steps[cell];
        if (step.DoneIn == _number) return;
        step.DoneIn = _number;
        var width = map.Width;
        var x = cell % map.Width;
        var z = cell / map.Width;
        var cost = step.Cost;
        var (left, right) = (x > 0 && map.IsFree(cell - 1), x < width - 1 && map.IsFree(cell + 1));
        var (low, high) = (z > 0 && map.IsFree(cell - width), z < map.Depth - 1 && map.IsFree(cell + width));
        if (left) Reach(x - 1, z, cell, cost + Straight);
        if (right) Reach(x + 1, z, cell, cost + Straight);
        if (low) Reach(x, z - 1, cell, cost + Straight);
        if (high) Reach(x, z + 1, cell, cost + Straight);
        if (left && low && map.IsFree(cell - width - 1)) Reach(x - 1, z - 1, cell, cost + Diagonal);
        if (right && low && map.IsFree(cell - width + 1)) Reach(x + 1, z - 1, cell, cost + Diagonal);
        if (left && high && map.IsFree(cell + width - 1)) Reach(x - 1, z + 1, cell, cost + Diagonal);
        if (right && high && map.IsFree(cell + width + 1)) Reach(x + 1, z + 1, cell, cost + Diagonal);
    }

    private void Reach(int x, int z, int before, int cost)
    {
        var cell = z * map.Width + x;
        ref var step = ref _steps[cell];
        if (step.DoneIn == _number) return;
        if (map.IsNarrow(cell)) cost += map.IsAvoided(cell) ? _pushing : _squeezing;
        if (map.IsStoodOn(cell)) cost += _goingRound;
        if (step.SeenIn == _number && step.Cost <= cost) return;
        (step.SeenIn, step.Cost, step.Before) = (_number, cost, before);
        var (wayX, wayZ) = (Math.Abs(x - _goalX), Math.Abs(z - _goalZ));
        var left = Straight * Math.Max(wayX, wayZ) + (Diagonal - Straight) * Math.Min(wayX, wayZ);
        var estimate = cost + left + _haste * left / 4; // overrating what is left pulls the search toward the goal
        while (_chains.Count <= estimate) _chains.Add(-1);
        _entries.Add((cell, _chains[estimate]));
        _chains[estimate] = _entries.Count - 1;
        _lowest = Math.Min(_lowest, estimate);
    }

    /// <summary>The most hopeful cell; -1 when none is left.</summary>
    private int Take()
    {
        while (_lowest < _chains.Count && _chains[_lowest] < 0) _lowest++;
        if (_lowest >= _chains.Count) return -1;
        var (cell, next) = _entries[_chains[_lowest]];
        _chains[_lowest] = next;
        return cell;
    }

    /// <summary>What is known of a cell, side by side in memory. Of an earlier search it counts as nothing.</summary>
    private struct Step
    {
        public int SeenIn, DoneIn, Cost, Before;
    }
}
