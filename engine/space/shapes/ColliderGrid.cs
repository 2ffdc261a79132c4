using System.Numerics;

namespace Engine;

/// <summary>Finds what is near without looking at the rest.</summary>
internal sealed class ColliderGrid
{
    private const float CellSize = 4;

    private readonly Dictionary<(int, int), List<Collider>> _cells = [];
    private int _lastQuery;

    /// <summary>Makes the cells of an area where much will move, so that nobody who comes there needs new memory.</summary>
    public void Expect(Vector2 low, Vector2 high)
    {
        var cells = Covered(low, high);
        for (var z = cells.FromZ; z <= cells.ToZ; z++)
            for (var x = cells.FromX; x <= cells.ToX; x++) Cell(x, z);
    }

    /// <summary>Enters a collider in the cells that it covers by now.</summary>
    public void Place(Collider one)
    {
        var cells = Covered(one.Form.Middle - one.Form.Reach, one.Form.Middle + one.Form.Reach);
        if (cells == one.Cells) return;
        Remove(one);
        one.Cells = cells;
        for (var z = cells.FromZ; z <= cells.ToZ; z++)
            for (var x = cells.FromX; x <= cells.ToX; x++) Cell(x, z).Add(one);
    }

    public void Remove(Collider one)
    {
        var cells = one.Cells;
        for (var z = cells.FromZ; z <= cells.ToZ; z++)
            for (var x = cells.FromX; x <= cells.ToX; x++)
                _cells[(x, z)].Remove(one);
        one.Cells = CellRange.None;
    }

    /// <summary>Adds everything whose cells touch an area, each once.</summary>
    public void Collect(Vector2 low, Vector2 high, List<Collider> found)
    {
        _lastQuery++;
        var cells = Covered(low, high);
        for (var z = cells.FromZ; z <= cells.ToZ; z++)
            for (var x = cells.FromX; x <= cells.ToX; x++)
            {
                if (!_cells.TryGetValue((x, z), out var cell)) continue;
                foreach (var one in cell)
                {
                    if (one.LastQuery == _lastQuery) continue;
                    one.LastQuery = _lastQuery;
                    found.Add(one);
                }
            }
    }

    private List<Collider> Cell(int x, int z)
    {
        if (!_cells.TryGetValue((x, z), out var cell)) _cells.Add((x, z), cell = new(32));
        return cell;
    }

    private static CellRange Covered(Vector2 low, Vector2 high) =>
        new((int)MathF.Floor(low.X / CellSize), (int)MathF.Floor(low.Y / CellSize), (int)MathF.Floor(high.X / CellSize), (int)MathF.Floor(high.Y / CellSize));
}
