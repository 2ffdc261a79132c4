namespace Content.Manners;

// No galloping horse halts on a mark, and she does not get to each of them.
internal sealed partial class HalfStep
{
    private const float Late = 0.4f; // also in seconds: who means it lets go no later after he has begun to leave it behind
    private const float ALength = 3.2f, Lengths = 4.5f; // metres
    private const float Straight = 45; // degrees to each side

    private float _leftToIt; // metres, when he was last steered
    private double _cameNearerAt; // as long as he was steered
    private SceneObject? _riddenOver;
    private double _riddenOverAt;
    private ItemTransferMediator? _shelf; // on whose mark he has let the reins go
    private Predicate<ItemTransferMediator>? _isAwaitedHere;
    private bool _hasReins;
    private bool _hasHeadedThere; // before his horse took her steps
    private SceneObject? _reachedAfoot; // he has got off for it

    private bool HasOvershot => _riddenOver == _rider.Spot && _riddenOverAt > _rider.SetOffAt;

    /// <summary>He has gone away from it since he last halted. Nobody takes him back there before he has been elsewhere or has turned back.</summary>
    private bool IsLeft(SceneObject spot) => Vector3.Distance(_rider.SetOffFrom, spot.Position) < Vector3.Distance(_rider.Here, spot.Position)
        && !(HasOvershot && _riddenOver == spot) && !IsFacing(spot);

    /// <summary>
    /// He has let the reins go on his way straight to it, or right beside it and stays there. Who has ridden on past it, or come for something else, has not.
    /// </summary>
    private bool HasStoppedFor(SceneObject goal)
    {
        if (_rider.IsOnFoot || _rider.HasJustPaid || _rider.HasOnlyGotOn || goal.Position != _rider.SentTo || goal.Has<Thoroughfare>(out _)) return false;
        if (_rider.SteeredAt - _cameNearerAt > Late) return false;
        return IsFacing(goal)
            || _rider.HasComeToStay(isPlain: true) && MathF.Min(_leftToIt, Vector3.Distance(_rider.Here, goal.Position)) < ALength;
    }

    private bool IsFacing(SceneObject spot) => _rider.IsFacing(Angles.YawOf(spot.Position - _rider.Here), Straight);

    private void NoteRide()
    {
        var goal = _rider.Spot;
        var left = goal == null ? float.PositiveInfinity : Vector3.Distance(_rider.Here, goal.Position);
        if (_player.IsSteered)
        {
            if (left < _leftToIt && goal?.Position == _rider.SentTo) _cameNearerAt = World.Clock.Time;
            _leftToIt = left;
        }
        if (left >= NearMark.Covering || HasStoodOn(goal!)) return;
        (_riddenOver, _riddenOverAt) = (goal, World.Clock.Time);
    }

    /// <summary>Who rides on while he pays has only paused there, on his way to it.</summary>
    private bool HasStoodOn(SceneObject goal) => Vector3.Distance(_rider.SetOffFrom, goal.Position) < NearMark.Covering
        && goal.Find<SpendArea>() is not { IsAffordable: true, Progress: > 0 };

    /// <summary>On his way to somebody else who wants his load he only pauses here.</summary>
    private void NoteReins()
    {
        _hasReins = !_hasReins;
        if (_hasReins) _leftToIt = 0; // what his horse has gone by herself was no way of his
        _shelf = _hasReins || _rider.IsOnFoot ? null : World.Find(_player.IsHandsEmpty ? _isAwaitedHere ??= IsAwaitedHere : _isForLoad);
    }

    /// <summary>It gives out what a guest in sight waits for.</summary>
    private bool IsAwaitedHere(ItemTransferMediator shelf) => !_rider.IsSentToPay
        && Vector3.Distance(_rider.Here, shelf.InteractableArea.Object.Position) < NearMark.Covering
        && shelf.Object.Has<Unasked>(out var goods) && goods.IsAwaited(_rider.Here);

    /// <summary>For a load it is enough if some part of his horse has come to stand there.</summary>
    private bool IsServedBy(ItemTransferMediator shelf) =>
        shelf.Type == TransferType.Output ? !_player.IsHandsEmpty : shelf.InteractableArea.Holds(InteractionEntityType.Player);

    private void StepBack(ItemTransferMediator shelf)
    {
        _shelf = null;
        if (!shelf.IsAlive() || IsServedBy(shelf) || !IsShortOf(shelf.InteractableArea.Object, Lengths)) return;
        _steppedAt = World.Clock.Time;
        _player.StepUpTo(shelf.InteractableArea.Object.Position);
    }

    /// <summary>
    /// His horse walks on to it, and round what keeps her from it, if he has ridden while the arrow showed it. What it shows since then is his to ride
    /// to: a horse that sets out by herself, and pays there, startles. Nobody is carried out of a scene. Only where she has tried that in vain does he
    /// get off, as behind some counters. Who has just paid looks at what he has built, and stays as he is.
    /// </summary>
    private void GoRound()
    {
        if (IsAtElse || _rider.HasJustPaid || !_rider.HasComeToStay(isPlain: false)) return;
        if (_player.CurrentMoveController is not RidingMoveController horse) return;
        if (horse.IsStepping || _rider.Spot is not { } goal || goal.Position != _rider.SentTo || goal.Has<Thoroughfare>(out _)) return;
        if (IsLeft(goal) || !IsShortOf(goal, Lengths, Round) || IsPassedBy(goal)) return;
        if (_rider.SteeredAt > _steppedAt)
        {
            var isPlain = !IsShortOf(goal, Lengths) || IsShortOf(goal, ALength) && _rider.HasHeadedFor(goal.Position, goal.Position);
            if (isPlain || _rider.Stayed() > Intent.Wondering) StepUp(goal);
            return;
        }
        if (!_hasHeadedThere) return; // nobody is put on his feet for what he has not thought of
        if (!horse.HasGivenUp(goal.Position)) // she has made room for somebody on her way
        {
            _player.StepUpTo(goal.Position);
            return;
        }
        horse.DismountTo(goal.Position);
        _reachedAfoot = goal;
        _steppedAt = 0;
    }
}
