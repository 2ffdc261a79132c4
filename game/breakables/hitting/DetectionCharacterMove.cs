namespace GameModules.BreakableSystem;

/// <summary>Looks around whenever the rider stands, be it on his horse.</summary>
public sealed class DetectionCharacterMove : DetectionStrategy
{
    private readonly List<Collider> _colliders = [];
    private readonly List<BreakableItem> _items = [];
    private Routine _looking;

    private Barrier Barrier => field ??= new(World.Space, BlockLayer);

    public uint Layer { get; init; } = BreakableLayers.Item;

    /// <summary>What he cannot look through.</summary>
    public uint BlockLayer { get; init; } = Layers.Solid;

    public float DelayDetection { get; init; } = 0.1f;
    public float Radius { get; init; } = 2;

    /// <summary>How far he goes on with what he has begun. A swing should reach no further, or it leaves things half broken.</summary>
    public float RadiusOfBegun { get; init; }

    public override void EnableDetection() => World.Routines.Replace(ref _looking, Look(), Object);

    public override void DisableDetection() => _looking.Stop();

    private IEnumerator<Wait> Look()
    {
        yield return Wait.Seconds(DelayDetection);
        while (true)
        {
            if (!Stance.IsResting || !FindItems() && !FindBegun()) DetectNothing();
            else Detect(_items);
            yield return Wait.Frame;
        }
    }

    private bool FindItems()
    {
        _items.Clear();
        World.Space.InSphere(Stance.Eyes, Radius + Stance.Further, _colliders, Layer);
        foreach (var collider in _colliders)
            if (Find(collider) is { } item && !Barrier.IsCovered(item, Stance.Eyes, out _)) _items.Add(item);
        return _items.Count > 0;
    }

    /// <summary>Only with empty hands: nobody drops his load for something that he does not stand at.</summary>
    private bool FindBegun()
    {
        if (!Stance.AreHandsFree) return false;
        World.Space.InSphere(Stance.Eyes, RadiusOfBegun + Stance.Further, _colliders, Layer);
        foreach (var collider in _colliders)
            if (Find(collider) is { IsBegun: true } item && !Barrier.IsBefore(item, Stance.Eyes)) _items.Add(item);
        return _items.Count > 0;
    }

    /// <summary>Each thing once.</summary>
    private BreakableItem? Find(Collider collider) =>
        collider.Object.FindAbove<BreakableItem>() is { IsInteractable: true } item && Stance.IsInTurn(item) && !_items.Contains(item) ? item : null;
}
