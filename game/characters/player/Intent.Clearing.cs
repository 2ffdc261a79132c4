namespace GameCore.Gameplay;

// Who has ridden at a heap means the heap, whatever else lies there: marks, coins or goods. Only the mark right under him comes first.
public sealed partial class Intent
{
    private const float AtHand = 3.6f, InSight = 5; // metres from the saddle, for what his key has led to: the latter where he can have come for nothing else

    private readonly Heading _heading = new();
    private readonly List<Collider> _things = [];
    private IToolService _tools = null!;
    private BreakableGroup? _heap, _begun; // the latter: the last for which he has come
    private bool _hasStopped;
    private double _handsUsedAt;

    /// <summary>What he has come to clear on his horse, or has got off for. It stays that until he is steered elsewhere.</summary>
    public BreakableGroup? Heap => DoesMarkComeFirst ? null : _heap;

    /// <summary>What he has come to clear, as long as something of it is left that his axe can clear now.</summary>
    public BreakableGroup? HeapLeft => Heap?.NearestLeft(Here) is { } one && IsForAxe(one) ? Heap : null;

    public bool HasComeToClear => Heap != null;

    /// <summary>He has come for a mark or for coins, and not for what there is to clear beside them.</summary>
    public bool HasComeForElse => !HasComeToClear && (IsOnMark || !IsUpToWork);

    /// <summary>He clears what he has come for, or has just done so and may go on. Pumps, brushes and hammers wait until then.</summary>
    public bool IsClearing => HasComeToClear && HasSwung && World.Clock.Time < SwungAt + Beat;

    /// <summary>He pumps, washes, shoes or mends, and has no hand free for his axe.</summary>
    public bool AreHandsBusy => World.Clock.Time < _handsUsedAt + Sent;

    public void UseHands() => _handsUsedAt = World.Clock.Time;

    public void ComeToClear(BreakableGroup? heap) => (_heap, _begun) = (heap, heap ?? _begun);

    /// <summary>He was sent to it, or has ridden at the heap to which it belongs.</summary>
    public bool IsMeant(BreakableItem item) => item.IsAskedFor || Heap != null && Heap == item.Object.FindAbove<BreakableGroup>();

    /// <summary>The key that he has held last leads there.</summary>
    public bool HasRiddenAt(Vector3 spot) => _heading.LeadsTo(spot);

    /// <summary>He has ridden there by the key that he has held last, and on past it.</summary>
    public bool HasRiddenPast(Vector3 spot) => !IsOnFoot && _heading.HasPassed(spot, Here);

    /// <summary>Known as soon as he stands: what his horse does by herself afterwards tells nothing about him.</summary>
    private void NoteHeap()
    {
        if (_player.IsSteered) (_heap, _hasStopped) = (null, false);
        if (_player.CurrentMoveController is not RidingMoveController { IsEnabled: true } horse) return;
        _heading.Note(Here, horse.Wanted);
        if (_hasStopped || _player.IsSteered || _player.IsMoving) return;
        _hasStopped = true;
        ComeToClear(IsStillAtIt ? _begun : FindAhead(horse.Object)?.Object.FindAbove<BreakableGroup>());
    }

    /// <summary>Who has swung his axe at what he was sent to has come for all of that, until he is elsewhere.</summary>
    private bool IsStillAtIt => Done == Deed.Cleared && _begun is { IsErrand: true } && !HasComeForElse;

    /// <summary>What he was not sent to waits until the mark right under him has nothing more for him.</summary>
    private bool DoesMarkComeFirst => _heap is { Items: [{ IsAskedFor: false }, ..] } && IsServed;

    /// <summary>Who has taken his axe goes on with that.</summary>
    private bool IsServed => !IsOnFoot && !HasSwung && (AreHandsBusy || World.Find(_isShelfHere ??= IsServedAt) != null);

    private bool IsServedAt(ItemTransferMediator shelf) =>
        shelf.InteractableArea is var mark && IsWithin(NearMark.Inside, mark) && IsOfUse(shelf) && HasComeFor(mark);

    private bool IsForAxe(BreakableItem item) => item.IsInteractable && item.Level <= _tools.GetEffectiveLevel();

    /// <summary>It has stopped his horse, or he lets go a few steps before it. Where he may have come for a mark or coins he has to be sent there.</summary>
    private BreakableItem? FindAhead(SceneObject horse)
    {
        if (BeforeHorse.Find(World, horse.Position, horse.Forward) is { IsInteractable: true } before) return before;
        var isForElse = HasComeForElse || IsBeforeMark
            || Spot is { Position: var goal } && Vector3.Distance(goal, Here) < InSight && !_heading.LeadsAwayFrom(goal, Here);
        World.Space.InSphere(Here, isForElse ? AtHand : InSight, _things, BreakableLayers.Item);
        foreach (var thing in _things)
            if (thing.Object.FindAbove<BreakableItem>() is { } item && (item.IsAskedFor || !isForElse) && IsForAxe(item) && HasRiddenAt(item.Object.Position))
                return item;
        return null;
    }
}
