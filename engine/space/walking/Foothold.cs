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
    private const int MostSpots = 400, MostSpotsOfNook = 1200, MostSteps = 12, StepsToCorner = 5;

    private readonly List<(Vector2 Spot, int Before)> _spots = [];
    private readonly HashSet<Vector2> _seen = [];
    private float _feet;

    /// <summary>What led to the cell that was found last; nothing if one gets there straight.</summary>
    public List<Vector2> Corners { get; } = [];

    /// <summary>-1 when the map has no free cell.</summary>
    public int Find(WayMap map, Vector3 from)
    {
        Corners.Clear();
        _feet = from.Y;
        var start = Flat(from);
        var nearest = map.NearestFree(start);
        if (nearest < 0 || map.IsFree(start) || !IsHeldUp(start, map.Middle(nearest))) return nearest;
        return FeelOut(map, start, Step, MostSpots, static (_, _) => true) ?? nearest;
    }

    /// <summary>The way out of a nook whose only entrance the map counts as closed. Nothing if there is none close by.</summary>
    public int? FindOutside(WayMap map, Vector3 from)
    {
        Corners.Clear();
        _feet = from.Y;
        return FeelOut(map, Flat(from), Stride, MostSpotsOfNook, static (map, cell) => !map.IsNook(cell));
    }

    private int? FeelOut(WayMap map, Vector2 start, float step, int mostSpots, Func<WayMap, int, bool> isWanted)
    {
        _spots.Clear();
        _seen.Clear();
        _spots.Add((start, -1));
        for (var i = 0; i < _spots.Count && i < mostSpots; i++)
        {
            var spot = _spots[i].Spot;
            if (map.IsFree(spot) && isWanted(map, map.CellAt(spot)) && !IsHeldUp(spot, map.Middle(map.CellAt(spot))))
            {
                for (int back = i, steps = 0; back > 0; back = _spots[back].Before, steps++)
                    if (steps % StepsToCorner == 0) Corners.Insert(0, _spots[back].Spot);
                return map.CellAt(spot);
            }
            foreach (var way in (ReadOnlySpan<Vector2>)[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
            {
                var next = Slide(spot, way * step);
                if (_seen.Add(Vector2.Round(2 * next / step))) _spots.Add((next, i));
            }
        }
        return null;
    }

    private bool IsHeldUp(Vector2 spot, Vector2 goal)
    {
        for (var i = 0; i < MostSteps && Vector2.Distance(spot, goal) > Step; i++) spot = Slide(spot, Vector2.Normalize(goal - spot) * Step);
        return Vector2.Distance(spot, goal) > Step;
    }

    private Vector2 Slide(Vector2 spot, Vector2 way) => Flat(space.Slide(new(spot.X, _feet, spot.Y), way, WayMap.Widest, Layers.Solid));
}
