namespace GameCore.Gameplay.Riding;

/// <summary>
/// Keys know only eight directions, and nobody aims well at a gallop. So whoever rides at a gate, and would run into what stands beside it, is
/// led through it, whatever the angle of that. Who rides away from it or along a fence is not.
/// </summary>
internal sealed class GateHelp(World world)
{
    private const float Ahead = 6, Aside = 3.1f, Near = 5; // metres
    private const float Beside = 0.4f; // metres that a gate may lie further back from one of two keys
    private const float Within = 1; // metres from its edge: a gate to a small pen reaches over all of it, and who is in there may stay

    private readonly Way _way = new();
    private readonly Halt _halt = new(world);
    private Vector3 _here, _wanted;

    private Predicate<Gateway> IsNear => field ??= gate => gate.IsNear(_here, Near);

    private Predicate<Gateway> IsInside => field ??= gate => gate.IsNear(_here, -Within);

    private Predicate<Gateway> IsCrossed => field ??= gate => gate.IsNear(_here, Near) && gate.FindCrossing(_way) != null;

    private Predicate<Gateway> IsBesideWay => field ??= gate => gate.IsNear(_here, Near) && gate.FindCrossing(_way) is { } spot && !IsMeant(spot, gate.Length);

    private bool LeadsThroughGate => world.Find(IsCrossed) != null && world.Find(IsBesideWay) == null;

    /// <summary>He is on stairs, say, and who rides at their rail does not want to be led back to their end and round it.</summary>
    public bool IsIn(Vector3 here)
    {
        _here = here;
        return world.Find(IsInside) != null;
    }

    /// <summary>Whoever rides at what stands beside one rather wants to be led than to leap.</summary>
    public bool IsBeside(Vector3 here)
    {
        _here = here;
        return world.Find(IsNear) != null;
    }

    /// <summary>Where to ride instead.</summary>
    /// <param name="here">Where he is.</param>
    /// <param name="steering">Where he wants to go. With two keys the gate lies between them, and may be a little further back from either.</param>
    public Vector3? Lead(Vector3 here, in Steering steering)
    {
        var wanted = steering.Ahead;
        (_here, _wanted) = (here, wanted);
        if (world.Find(IsNear) == null || world.Find(IsInside) != null || IsMarkBefore(here, wanted)) return null;
        return world.Space.Ways.FindPast(here, steering.Widened(Beside), Ahead, Aside, _way) && LeadsThroughGate ? _way.Beginning : null;
    }

    /// <summary>The gate is in what he would run into, and not in a wall along which he rides towards something else.</summary>
    private bool IsMeant(Vector2 crossing, float length)
    {
        const float Thick = 1.2f, Step = 0.25f, Behind = 2.5f; // metres
        var ways = world.Space.Ways;
        var right = Vector3.Cross(Vector3.UnitY, _wanted);
        var way = crossing - Flattening.Flat(_here);
        var (ahead, aside) = (Vector2.Dot(way, Flattening.Flat(_wanted)), Vector2.Dot(way, Flattening.Flat(right)));
        var free = 0f;
        while (free < Ahead && ways.IsFree(_here + _wanted * free)) free += Step;
        if (MathF.Max(free - ahead, ahead - length / 2 - free) >= MathF.Abs(aside) + Thick) return false; // fences slant by 45 degrees at most
        var before = _here - _wanted * MathF.Max(0, Behind - ahead);
        return !ways.IsFree(before) || ways.IsStraight(before, before + right * aside);
    }

    /// <summary>Then he may mean that, and not the gate beside it.</summary>
    private bool IsMarkBefore(Vector3 here, Vector3 wanted) =>
        _halt.Find(here, wanted, Ahead) is > 0 and var left && world.Space.Ways.IsStraight(here, here + wanted * left);
}
