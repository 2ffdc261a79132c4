using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// Finds the free cell at which a way begins. Somebody may have squeezed into a gap that the map counts as closed, and the
/// very nearest cell may lie behind its narrow end: then his way back is felt out, in small steps among the true shapes.
/// </summary>
internal sealed class Foothold(Space space)
{
    private const float Step = 0.05f, Stride = 0.1f;
    private const float OverEdge = 0.15f; // from the middle of a cell into the next one
    private const int MostSpots = 400, MostOfExit = 3000, StepsToCorner = 5;
    private const float Push = 0.01f, Furthest = 0.6f; // metres: a longer step would leap over the narrow end of a gap

    private readonly List<(Vector2 Spot, int Before)> _spots = [];
    private readonly HashSet<Vector2> _seen = [];
    private float _feet;

    /// <summary>What led to the cell that was found last; nothing if one gets there straight.</summary>
    public List<Vector2> Corners { get; } = [];

    /// <summary>-1 when the map has no free cell.</summary>
    public int Find(WayMap map, Vector3 from)
    {
        Corners.Clear();
        _feet = MathF.Min(from.Y, space.HeightAt(from) + WayMap.Widest.Step); // who sits in a saddle steps over no fence
        var start = Flat(from);
        var nearest = map.NearestFree(start);
        if (nearest < 0 || map.IsFree(start) || !IsHeldUp(start, map.Middle(nearest))) return nearest;
        Begin();
        _spots.Add((start, -1));
        var last = FeelOut(map, Step, MostSpots, region: 0);
        if (last < 0) return nearest;
        TraceBack(last, StepsToCorner);
        return map.CellAt(_spots[last].Spot);
    }

    /// <summary>The nearest gap from one region into a larger one, by the steps that it takes. Nothing if it is truly shut.</summary>
    public Exit? FindExit(WayMap map, int region)
    {
        if (map.IsLargest(region)) return null;
        Begin();
        for (var cell = 0; cell < map.Count; cell++)
            if (map.RegionOf(cell) == region && map.IsAtEdge(cell)) _spots.Add((map.Middle(cell), -1));
        _feet = space.HeightAt(new(_spots[0].Spot.X, 0, _spots[0].Spot.Y));
        var last = FeelOut(map, Stride, MostOfExit, region);
        if (last < 0) return null;
        Corners.Clear();
        var first = TraceBack(last, 1);
        return new(map.CellAt(_spots[first].Spot), [.. Corners], map.CellAt(_spots[last].Spot));
    }

    private void Begin()
    {
        _spots.Clear();
        _seen.Clear();
    }

    /// <summary>
    /// The first spot found on free ground, if need be on that of a larger region than the one that is to be left;
    /// -1 if there is none.
    /// </summary>
    private int FeelOut(WayMap map, float step, int most, int region)
    {
        for (var i = 0; i < _spots.Count && i < most; i++)
        {
            var (spot, before) = _spots[i];
            var cell = map.CellAt(spot);
            if (map.IsFree(spot) && (region == 0 || before >= 0))
            {
                if (region != 0 && map.RegionOf(cell) == region) continue;
                if (map.SizeOf(map.RegionOf(cell)) > map.SizeOf(region) && !IsHeldUp(spot, map.Middle(cell))) return i;
            }
            foreach (var way in (ReadOnlySpan<Vector2>)[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
            {
                var next = Slide(spot, way * (region != 0 && before < 0 ? OverEdge : step));
                if (_seen.Add(Vector2.Round((region == 0 ? 2 : 1) * next / step))) _spots.Add((next, i));
            }
        }
        return -1;
    }

    /// <summary>Fills the corners from where it began, and gives the index of that.</summary>
    private int TraceBack(int last, int stepsToCorner)
    {
        var steps = 0;
        for (; _spots[last].Before >= 0; last = _spots[last].Before)
            if (steps++ % stepsToCorner == 0) Corners.Insert(0, _spots[last].Spot);
        return last;
    }

    private bool IsHeldUp(Vector2 spot, Vector2 goal)
    {
        for (var i = 0; i < Furthest / Push && Vector2.Distance(spot, goal) > Step; i++) spot = Slide(spot, Vector2.Normalize(goal - spot) * Push);
        return Vector2.Distance(spot, goal) > Step;
    }

    private Vector2 Slide(Vector2 spot, Vector2 way) => Flat(space.Slide(new(spot.X, _feet, spot.Y), way, WayMap.Widest, Layers.Solid));
}
