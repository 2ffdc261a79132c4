namespace KestrumTemplates.RvPlacements;

/// <summary>A better tool is lent for minutes only, so it lies where the player has been sent to break things, and not half a ride away.</summary>
public sealed class RvBetterToolSpawner : RvTimerPlacementSpawner
{
    private const int WorthIt = 3; // things

    private Predicate<BreakableGroup>? _isNear;
    private Vector3 _spot;

    /// <summary>Metres from the tool to the work.</summary>
    public float Near { get; init; } = 20;

    protected override bool IsOfUse(RvPlacementHolder holder)
    {
        _spot = holder.Object.Position;
        return World.Find(_isNear ??= IsNear) != null;
    }

    private bool IsNear(BreakableGroup group)
    {
        var near = 0;
        for (var i = 0; i < group.Items.Count; i++) // asked again and again, so it leaves no garbage
            if (IsNear(group.Items[i])) near++;
        return near >= WorthIt;
    }

    private bool IsNear(BreakableItem item) =>
        item is { IsAskedFor: true, IsDestroyed: false } && item.Object.IsActive && Vector3.Distance(item.Object.Position, _spot) < Near;
}
