/*
 * Finds the cheapest way over the map with A*, on cells numbered row by row (z * Width + x). Find
 * takes the most promising cell from the queue and offers its free neighbours to Reach, which
 * records cost and predecessor; the way is then read backwards from the goal. The arrays are
 * shared, so searches on one instance must not overlap.
 */
namespace Engine;

/// <summary>Searches a map from cell to cell. Its memory is used again for each search.</summary>
internal sealed class WaySearch(WayMap map)
{
    private const float Diagonal = 1.41421356f;

    private readonly float[] _cost = new float[map.Count];
    private readonly int[] _before = new int[map.Count];
    /// <summary>
    /// The search in which a cell's cost and predecessor were written. Raising _number makes all
    /// older entries stale without clearing the arrays.
    /// </summary>
    private readonly int[] _seenIn = new int[map.Count];
    private readonly PriorityQueue<int, float> _open = new();
    private int _number;

    /// <summary>The cells from the start to the goal, which must hang together.</summary>
    public void Find(int start, int goal, List<int> cells)
    {
        cells.Clear();
        _open.Clear();
        _number++;
        Reach(start, start, 0, goal);
        while (_open.TryDequeue(out var cell, out var estimate))
        {
            if (cell == goal) break;
            // Reach queues a cell again when it gets cheaper and leaves the old entry in. The
            // small margin allows for rounding.
            if (estimate > _cost[cell] + Estimate(cell, goal) + 1e-3f) continue; // a shorter way there was found since
            var (x, z, cost) = (cell % map.Width, cell / map.Width, _cost[cell]);
            // Also guards the edges of the map. A diagonal needs both of its sides free, so that
            // no corner is cut.
            var (left, right, low, high) = (x > 0 && map.IsFree(cell - 1), x < map.Width - 1 && map.IsFree(cell + 1), z > 0 && map.IsFree(cell - map.Width), z < map.Depth - 1 && map.IsFree(cell + map.Width));
            if (left) Reach(cell - 1, cell, cost + 1, goal);
            if (right) Reach(cell + 1, cell, cost + 1, goal);
            if (low) Reach(cell - map.Width, cell, cost + 1, goal);
            if (high) Reach(cell + map.Width, cell, cost + 1, goal);
            if (left && low) Reach(cell - map.Width - 1, cell, cost + Diagonal, goal);
            if (right && low) Reach(cell - map.Width + 1, cell, cost + Diagonal, goal);
            if (left && high) Reach(cell + map.Width - 1, cell, cost + Diagonal, goal);
            if (right && high) Reach(cell + map.Width + 1, cell, cost + Diagonal, goal);
        }
        // Relies on the goal having been reached in this search; otherwise the predecessors here
        // would be old ones.
        for (var cell = goal; cell != start; cell = _before[cell]) cells.Add(cell);
        cells.Add(start);
        cells.Reverse();
    }

    private void Reach(int cell, int before, float cost, int goal)
    {
        if (!map.IsFree(cell) || _seenIn[cell] == _number && _cost[cell] <= cost) return;
        (_seenIn[cell], _cost[cell], _before[cell]) = (_number, cost, before);
        _open.Enqueue(cell, cost + Estimate(cell, goal));
    }

    private float Estimate(int from, int to)
    {
        // The cost on an empty map: 5 across and 2 along give 5 + 0.414 * 2 = 5.83. Obstacles only
        // add to it.
        var (x, z) = (Math.Abs(from % map.Width - to % map.Width), Math.Abs(from / map.Width - to / map.Width));
        return Math.Max(x, z) + (Diagonal - 1) * Math.Min(x, z);
    }
}
