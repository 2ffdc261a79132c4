namespace GameCore.Gameplay.Riding;

/// <summary>
/// Keys know only eight directions, and nobody aims well at a gallop. So whoever rides at a gate is led through it, though he would run into what
/// stands beside it. Whose key points along the fence is not.
/// </summary>
internal sealed class GateHelp(World world)
{
    private const float Ahead = 6; // metres in which it lies
    private const float Through = 0.6f; // the least cosine between his key and the way through
    private const float Within = 1; // metres from its edge: a gate to a small pen reaches over all of it

    private Vector3 _here, _wanted;
    private Way? _way;

    private Predicate<Gateway> IsMeant => field ??= gate => gate.IsNear(_here, Ahead) && MathF.Abs(Vector3.Dot(gate.Object.Forward, _wanted)) > Through;

    private Predicate<Gateway> IsCrossed => field ??= gate => IsMeant(gate) && gate.FindCrossing(_way!) != null;

    private Predicate<Gateway> IsAround => field ??= gate => gate.IsNear(_here, -Within);

    /// <summary>He is on stairs, say, and who rides at their rail does not want to be led back to their end and round it.</summary>
    public bool IsIn(Vector3 here)
    {
        _here = here;
        return world.Find(IsAround) != null;
    }

    /// <summary>Whether he rides at one.</summary>
    /// <param name="here">Where he is.</param>
    /// <param name="wanted">Where his keys point; 1 long.</param>
    public bool IsBefore(Vector3 here, Vector3 wanted)
    {
        (_here, _wanted) = (here, wanted);
        return world.Find(IsMeant) != null;
    }

    /// <summary>Whether a way leads through the one at which he rides.</summary>
    public bool IsOn(Way way)
    {
        _way = way;
        return world.Find(IsCrossed) != null;
    }
}
