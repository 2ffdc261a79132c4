namespace KestrumTemplates.RvPlacements;

/// <summary>A spot on which a pickup may stand.</summary>
public sealed class RvPlacementHolder : Component
{
    private double _emptyFrom;
    private Action<RvPlacement>? _release;

    /// <summary>Seconds for which it still counts as taken after its pickup has gone.</summary>
    public float DelayToEmpty { get; init; } = 5;

    public bool IsEmpty => World.Clock.Time >= _emptyFrom;

    public void Init(RvPlacement placement)
    {
        _emptyFrom = double.PositiveInfinity;
        placement.OnDespawn += _release ??= Release;
    }

    private void Release(RvPlacement placement)
    {
        placement.OnDespawn -= _release;
        _emptyFrom = World.Clock.Time + DelayToEmpty;
    }
}
