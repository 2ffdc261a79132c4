namespace Engine;

/// <summary>
/// Tells when it begins and ends to overlap another trigger, once for each pair. Two triggers know each other when each one's
/// mask has a layer of the other. An end by switching off or destroying is told in the next physics step, to both sides.
/// </summary>
public sealed class Trigger : Collider
{
    public Trigger() => Layer = Layers.Trigger;

    /// <summary>The layers it takes notice of.</summary>
    public uint Mask { get; set; } = Layers.All;

    public event Action<Trigger>? Begun, Ended;

    /// <summary>Those it overlaps right now.</summary>
    public IReadOnlyList<Trigger> Touching => Others;

    internal List<Trigger> Others { get; } = new(8); // room for a small crowd from the start, not when it comes

    internal void Begin(Trigger other) => Tell(Begun, other);

    internal void End(Trigger other) => Tell(Ended, other);

    private void Tell(Action<Trigger>? call, Trigger other)
    {
        try { call?.Invoke(other); }
        catch (Exception error) { Report(error); }
    }
}
