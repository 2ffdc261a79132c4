namespace GameModules.BreakableSystem;

/// <summary>How far a tool reaches.</summary>
public sealed class BreakableItemTrigger : Component
{
    private readonly List<Collider> _colliders = [];
    private readonly List<BreakableItem> _items = [];

    public float Radius { get; init; } = 1;
    public uint Layer { get; init; } = BreakableLayers.Item;

    /// <summary>Everything within reach, each thing once. The list is good until the next call.</summary>
    public IReadOnlyList<BreakableItem> DoTrigger()
    {
        World.Space.InSphere(Object.Position, Radius, _colliders, Layer);
        _items.Clear();
        foreach (var collider in _colliders)
            if (collider.Object.FindAbove<BreakableItem>() is { } item && !_items.Contains(item)) _items.Add(item);
        return _items;
    }
}
