namespace GameCore.Gameplay;

// What he has come for. Whoever takes something from him, opens something or speaks of what is there asks that, and waits for nothing else.
public sealed partial class Intent
{
    private const float AFewSteps = 3, Leap = 1; // metres: no legs make the latter in a frame, so he was put there
    private const float LookRound = 2, RunningOn = 1.5f; // seconds: until he has seen all that was there when he came in, and until his horse stands

    private Vector3 _last; // where he was a moment ago
    private Vector3 _steered; // where his own steps have ended
    private Vector3 _brought; // where the last steps have, be they his horse's for him
    private double _arrivedAt, _steppedAt, _settledAt; // the latter: he has got on his horse, or come into the scene
    private Predicate<SpendArea>? _isPriceThere;
    private Vector3 _there;
    private Predicate<ItemTransferMediator>? _isPadNearer;
    private InteractableArea? _pad;
    private bool _isStepping, _isHeld, _isPut; // the last: to where he is now

    /// <summary>His own steps have led here, give or take one, and he has not only been put, led or carried.</summary>
    public bool HasComeHimself => Vector3.Distance(_steered, Here) < NearMark.Covering;

    /// <summary>He has taken a step of his own since then. Whatever else moves him, be it a hop, somebody who wants to pass or his horse, is none.</summary>
    public bool HasSteppedSince(double moment) => _steppedAt > moment;

    /// <summary>
    /// He was steered up to it after it was there to be seen, or the arrow has sent him. He has not come for what has come up under him, unless the arrow
    /// shows it and he stays, nor for what the game has moved him to, and for nothing while he looks at something else or pays for it. Who has swung his
    /// axe since his last step has come for what that clears, whatever mark lies beside him.
    /// </summary>
    public bool HasComeFor(InteractableArea mark) =>
        (!HasSwung || IsWithin(NearMark.Inside, mark) || IsSentTo(mark.Object.Position))
        && HasComeFor(mark.Object.Position, mark.SeenSince, isOnIt: mark.Holds(InteractionEntityType.Player));

    /// <summary>He has not been here ever since then. The first step with which he leaves brings him nowhere yet.</summary>
    private bool HasComeSince(double moment) => _cameAt > moment;

    /// <summary>It has not come up beside him since he took his last step.</summary>
    public bool HasSeen(InteractableArea mark) => HasSteppedSince(mark.SeenSince) || mark.SeenSince < _arrivedAt + LookRound;

    /// <summary>As if his keys had led him there.</summary>
    public void ComeTo(Vector3 spot)
    {
        _ledUntil = 0;
        (_last, _steered, _brought, _steppedAt, _isPut) = (spot, spot, spot, World.Clock.Time, false);
    }

    /// <param name="spot">Where it lies.</param>
    /// <param name="seenSince">Steps that he took before that moment do not count.</param>
    /// <param name="isOnIt">Otherwise only who has headed for it has come for it.</param>
    public bool HasComeFor(Vector3 spot, double seenSince, bool isOnIt = false)
    {
        if (IsLookingElsewhere) return false;
        if (seenSince < _arrivedAt + LookRound) seenSince = 0;
        if (IsSentTo(spot)) return HasComeSince(seenSince) || isOnIt && Stayed(seenSince) > Wondering;
        if (_steppedAt <= Math.Max(seenSince, _settledAt) || Vector3.Distance(_steered, Here) > AFewSteps) return false;
        if (_paidAt > _steppedAt && !IsPriceAt(spot)) return false; // he has come for what he has built
        var left = Vector3.Distance(_steered, spot);
        if (left < NearMark.Covering) return true;
        isOnIt |= Vector3.Distance(SetOffFrom, spot) - left > Nearer || IsFacing(Angles.YawOf(spot - _steered), Ahead);
        return isOnIt && !_isPut;
    }

    /// <summary>Something has moved him there, and he has not come for it.</summary>
    public bool WasPutAt(InteractableArea mark) => _isPut && !HasComeFor(mark);

    /// <summary>Whoever stands on two marks for goods has come for the nearer one, and hears and gets nothing at the other.</summary>
    public bool IsNearest(InteractableArea pad)
    {
        _pad = pad;
        return World.Find(_isPadNearer ??= other => other.InteractableArea is { IsWorking: true } one && one != _pad
            && one.InteractionEntityType.HasFlag(InteractionEntityType.Player) && IsNearer(one.Object, _pad!.Object)) == null;
    }

    /// <summary>The first lies nearer to him than the other, if there is another.</summary>
    public bool IsNearer(SceneObject one, SceneObject? other) =>
        other == null || Vector3.Distance(one.Position, Here) < Vector3.Distance(other.Position, Here);

    private bool IsPriceAt(Vector3 spot)
    {
        _there = spot;
        return World.Find(_isPriceThere ??= price => price is { IsWorking: true, IsEnabled: true }
            && Vector3.Distance(price.Object.Position, _there) < Step) != null;
    }

    /// <summary>A film, a card or the like is shown, or he chooses a button by keys. Who leaves their frame around one has gone back to what he does.</summary>
    private bool IsLookingElsewhere => IsCovered || World.Interface.Pointer.Frame is { IsShown: true, Rested: < Wondering };

    /// <summary>Whatever does not move him by his keys does so by steps of its own, or says so.</summary>
    private void NoteOwnSteps()
    {
        var mover = _player.CurrentMoveController;
        var (wasStepping, wasHeld) = (_isStepping, _isHeld);
        _isHeld = !mover.IsEnabled;
        _isStepping = mover.IsStepping || wasStepping && mover.IsMoving && !_player.IsSteered;
        var way = Vector3.Distance(_last, Here);
        if (way <= Step && !_player.IsSteered) return; // who pushes against a fence means what lies behind it
        _last = Here;
        if (wasStepping && _isStepping)
        {
            _brought = Here;
            return;
        }
        var isOwn = _player.IsSteered || SteeredAt > 0 && World.Clock.Time - SteeredAt < RunningOn;
        var isMoved = IsLed || _isHeld || wasHeld || way > Leap || !isOwn;
        _isPut = isMoved && Vector3.Distance(_brought, Here) > NearMark.Inside; // who is only pushed aside a little stays with what he has come for
        if (!isMoved) (_steered, _brought, _steppedAt) = (Here, Here, World.Clock.Time);
    }
}
