namespace GameModules.BreakableSystem;

/// <summary>How far a tool reaches: from the middle of whoever swings it, so that he hits the same things whichever way his arm points.</summary>
public sealed class BreakableItemTrigger : Component
{
    private readonly List<Collider> _colliders = [];
    private readonly List<BreakableItem> _items = [];

    private Barrier Barrier => field ??= new(World.Space);

    public float Radius { get; init; } = 1;
    public uint Layer { get; init; } = BreakableLayers.Item;

    private Stance? Stance => Object.FindAbove<BreakableController>()?.BreakableItemDetector.Stance;

    /// <summary>Everything within reach on this side of every hedge, each thing once. The list is good until the next call.</summary>
    public IReadOnlyList<BreakableItem> DoTrigger()
    {
        var stance = Stance;
        var middle = stance?.Eyes ?? Object.Position;
        World.Space.InSphere(middle, Radius + (stance?.Further ?? 0), _colliders, Layer);
        _items.Clear();
        foreach (var collider in _colliders)
            if (collider.Object.FindAbove<BreakableItem>() is { } item && !_items.Contains(item) && !Barrier.IsBefore(item, middle)) _items.Add(item);
        return _items;
    }
}
