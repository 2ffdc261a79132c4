namespace GameModules.BreakableSystem;

/// <summary>How far a tool reaches: from the middle of whoever swings it, so that he hits the same things whichever way his arm points.</summary>
public sealed class BreakableItemTrigger : Component
{
    private readonly List<Collider> _colliders = [];
    private readonly List<BreakableItem> _items = [];

    public float Radius { get; init; } = 1;
    public uint Layer { get; init; } = BreakableLayers.Item;

    private Vector3 Middle => (Object.FindAbove<BreakableController>()?.BreakableItemDetector.Object ?? Object).Position;

    /// <summary>Everything within reach, each thing once. The list is good until the next call.</summary>
    public IReadOnlyList<BreakableItem> DoTrigger()
    {
        World.Space.InSphere(Middle, Radius, _colliders, Layer);
        _items.Clear();
        foreach (var collider in _colliders)
            if (collider.Object.FindAbove<BreakableItem>() is { } item && !_items.Contains(item)) _items.Add(item);
        return _items;
    }
}
