using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// Finds the free cell at which a way begins. Somebody may have squeezed into a gap that the map counts as closed, and the
/// very nearest cell may lie behind its narrow end: then his way back is felt out, in small steps among the true shapes.
/// </summary>
internal sealed class Foothold(Space space)
{
    private const float Step = 0.05f;
    private const int MostSpots = 400, MostSteps = 12, StepsToCorner = 5;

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
        return FeelOut(map, start) ?? nearest;
    }

    private int? FeelOut(WayMap map, Vector2 start)
    {
        _spots.Clear();
        _seen.Clear();
        _spots.Add((start, -1));
        for (var i = 0; i < _spots.Count && i < MostSpots; i++)
        {
            var spot = _spots[i].Spot;
            if (map.IsFree(spot) && !IsHeldUp(spot, map.Middle(map.CellAt(spot))))
            {
                for (int back = i, steps = 0; back > 0; back = _spots[back].Before, steps++)
                    if (steps % StepsToCorner == 0) Corners.Insert(0, _spots[back].Spot);
                return map.CellAt(spot);
            }
            foreach (var way in (ReadOnlySpan<Vector2>)[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
            {
                var next = Slide(spot, way * Step);
                if (_seen.Add(Vector2.Round(2 * next / Step))) _spots.Add((next, i));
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
