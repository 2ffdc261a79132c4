namespace GameCore.Gameplay.AI;

/// <summary>
/// A gate, a bridge or another gap in what keeps people out, which leads ahead and back. Who rides at it, and would just miss it, is led through.
/// </summary>
public sealed class Gateway : Component
{
    /// <summary>Metres from its middle that are still within it.</summary>
    public required float Reach { get; init; }

    /// <summary>Metres from end to end of a bridge. Any other one is thin.</summary>
    public float Length { get; init; }

    public bool IsNear(Vector3 spot, float within) => IsWorking && Flattening.Flat(Object.Position - spot).Length() < Reach + within;

    /// <summary>Where a way leads through it, if it does.</summary>
    public Vector2? FindCrossing(Way way)
    {
        var middle = Flattening.Flat(Object.Position);
        for (var i = 1; i < way.Corners.Count; i++)
        {
            var nearest = Segments.Nearest(Flattening.Flat(way.Corners[i - 1]), Flattening.Flat(way.Corners[i]), middle);
            if (Vector2.Distance(nearest, middle) < Reach) return nearest;
        }
        return null;
    }
}
