namespace GameCore.Gameplay;

// Who has ridden at a heap means the heap, whatever else lies there: marks, coins or goods.
public sealed partial class Intent
{
    private const float AtHand = 3.6f; // metres from the saddle, for what his key has led to

    private readonly Heading _heading = new();
    private readonly List<Collider> _things = [];
    private bool _hasStopped;
    private double _handsUsedAt;

    /// <summary>What he has come to clear on his horse, or has got off for. It stays that until he is steered elsewhere.</summary>
    public BreakableGroup? Heap { get; private set; }

    /// <summary>The same, if he was sent there and some of it is left.</summary>
    public BreakableGroup? HeapAskedFor => Heap?.NearestLeft(Here) is { IsAskedFor: true } ? Heap : null;

    public bool HasComeToClear => Heap != null;

    /// <summary>He has come for a mark or for coins, and not for what there is to clear beside them.</summary>
    public bool HasComeForElse => !HasComeToClear && (IsOnMark || !IsUpToWork);

    /// <summary>He clears what he has come for, or has just done so and may go on. Pumps, brushes and hammers wait until then.</summary>
    public bool IsClearing => HasComeToClear && World.Clock.Time < SwungAt + Beat;

    /// <summary>He pumps, washes, shoes or mends, and has no hand free for his axe.</summary>
    public bool AreHandsBusy => World.Clock.Time < _handsUsedAt + Sent;

    public void UseHands() => _handsUsedAt = World.Clock.Time;

    public void ComeToClear(BreakableGroup? heap) => Heap = heap;

    /// <summary>The key that he has held last leads there.</summary>
    public bool HasRiddenAt(Vector3 spot) => _heading.LeadsTo(spot);

    /// <summary>Known as soon as he stands: what his horse does by herself afterwards tells nothing about him.</summary>
    private void NoteHeap()
    {
        if (_player.IsSteered) (Heap, _hasStopped) = (null, false);
        if (_player.CurrentMoveController is not RidingMoveController { IsEnabled: true } horse) return;
        _heading.Note(Here, horse.Wanted);
        if (_hasStopped || _player.IsSteered || _player.IsMoving) return;
        _hasStopped = true;
        Heap = FindAhead(horse.Object)?.Object.FindAbove<BreakableGroup>();
    }

    /// <summary>It has stopped his horse, or he was sent to it and lets go a step or two before it.</summary>
    private BreakableItem? FindAhead(SceneObject horse)
    {
        if (BeforeHorse.Find(World, horse.Position, horse.Forward) is { IsInteractable: true } before) return before;
        World.Space.InSphere(Here, AtHand, _things, BreakableLayers.Item);
        foreach (var thing in _things)
            if (thing.Object.FindAbove<BreakableItem>() is { IsInteractable: true, IsAskedFor: true } item && HasRiddenAt(item.Object.Position)) return item;
        return null;
    }
}
