namespace Content.Manners;

/// <summary>
/// Who stops half a step short of what the arrow shows him takes that step by himself, be it on his horse, and on foot also to the mark beside a guest who
/// waits for him. Who stays with empty arms beside goods for which somebody in sight waits steps up to them, too. Who has ridden over what he was sent to
/// turns back, and so does who has let the reins go on the mark for his load, or for what a guest waits for: no galloping horse halts on one. She goes round
/// what stands between, and only where she has tried that in vain he gets off. Who works or swings his axe does not, nor does he a second time before he has
/// been steered again. Only to where he serves he goes back for the next guest, be it from a few coins or from the shelf for his load, unless the story has
/// come to something else meanwhile.
/// </summary>
internal sealed partial class HalfStep : Component, IFrameStep
{
    private const float Every = 0.15f; // seconds: for what he has headed is known for but a moment after he has come to stay
    private const float Moment = 0.5f; // the same
    private const float Corner = 0.6f, Round = 4; // metres: past the shaft of a cart and not round a fence, and round a counter

    private readonly Predicate<WaitTimeInAreaInteractionBehavior> _isWaiting, _isUnderHim;
    private readonly Predicate<ItemTransferMediator> _isForLoad, _isHandingOver;
    private readonly Way _way = new();
    private WaitTimeInAreaInteractionBehavior? _last; // where he has stood to work
    private IPlayer _player = null!;
    private Intent _rider = null!;
    private double _steppedAt, _servedAt;
    private float _untilLook;

    public HalfStep()
    {
        _isWaiting = work => work.IsWorking && HasMark(work) && (work.Worker == _player || work.Worker == null && !_player.IsInArea) && IsShortOf(work.Post);
        _isForLoad = shelf => Vector3.Distance(_rider.Here, shelf.InteractableArea.Object.Position) < NearMark.Covering
            && shelf.IsMeantFor(((Player)_player).ItemHolder) && shelf.InteractableArea.Hesitation?.Invoke((Player)_player) is null or 0;
        _isHandingOver = shelf => shelf.InteractableArea.Holds(InteractionEntityType.Player) && (shelf.ItemHolder.ItemFilter.Any || _rider.IsOfUse(shelf));
        _isUnderHim = work => HasMark(work) && (work.Worker == _player
            || Vector3.Distance(_rider.Here, work.Post.Position) < NearMark.Covering && (_rider.IsOnFoot || _player.IsInArea));
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (_hasReins != _player.IsSteered) NoteReins();
        if (!_rider.IsOnFoot && _player.IsMoving) NoteRide();
        if (_shelf != null && _rider.Rested() > Every) StepBack(_shelf);
        _untilLook = _rider.IsSwinging || IsAtHeap ? Moment : _untilLook - seconds;
        if (_untilLook > 0 || _rider.Rested() < Moment || _player.CurrentMoveController is not { IsEnabled: true }) return;
        _untilLook = Every;
        var work = World.Find(_isUnderHim);
        _last = work ?? _last;
        if (work?.Worker == _player) _servedAt = World.Clock.Time;
        if (work?.Worker != _player && FindShelf() is { } shelf)
        {
            _broughtAt = World.Clock.Time;
            StepUp(shelf);
            return;
        }
        if (work != null && !_rider.IsOnFoot && work.Post != _rider.Spot) return;
        if (IsAwaited) _player.StepUpTo(_last!.Post.Position);
        else if (!_rider.IsOnFoot && HasServed && _last!.Post != _rider.Spot) return; // she stays where he serves, though the next guest takes his time
        else if (_rider.SteeredAt > _steppedAt && FindNext() is { } spot) StepUp(spot);
        else if (!_rider.IsOnFoot) GoRound();
    }

    /// <summary>He has worked there, or was led away from there, and has gone nowhere by his keys since.</summary>
    private bool HasServed => _servedAt > 0 && !_rider.HasSteppedSince(_servedAt);

    /// <summary>The next guest waits where he serves, and his load, a few coins or somebody who had to pass have led him away from there.</summary>
    private bool IsAwaited => HasServed && _last is { IsWorking: true, Worker: null } && !IsNeededHere && IsShortOf(_last.Post, Lengths, Round);

    /// <summary>He has not done yet what he was led to, or his keys have led him to this mark.</summary>
    private bool IsNeededHere => World.Find(_isHandingOver) != null || _rider.IsBusyHere || _rider.IsSentTo(_rider.Here)
        || _rider.IsOnMark && _rider.HasComeHimself;

    /// <summary>He has stopped for what is here. No pad holds him that has nothing for him and lies only under his horse's nose or tail.</summary>
    private bool IsAtElse => _player.IsInArea && IsNeededHere;

    /// <summary>His horse takes him nowhere else before that is done.</summary>
    private bool IsAtHeap => !_rider.IsOnFoot && _rider.HeapLeft != null;

    [Inject]
    private void Construct(IPlayer player, Intent rider, IMessagingClient messages)
    {
        _player = player;
        _rider = rider;
        messages.Subscribe<CompleteTaskMessage>(_ => _servedAt = 0, SubscriptionType.Disposable);
    }

    private static bool HasMark(WaitTimeInAreaInteractionBehavior work) =>
        work is not ToolInteractionBehavior && work.Post != work.InteractableArea.Object;

    private void StepUp(SceneObject spot)
    {
        if (World.Find(_isUnderHim) != null) _servedAt = World.Clock.Time;
        _hasHeadedThere = _rider.HasHeadedFor(spot.Position, spot.Position);
        _steppedAt = World.Clock.Time;
        _player.StepUpTo(spot.Position);
    }

    private SceneObject? FindNext()
    {
        var isFree = !IsAtElse || _rider.IsAllButThere;
        if (isFree && _rider.Spot is { } goal && goal.Position == _rider.SentTo && IsMeant(goal)) return IsPassedBy(goal) ? null : goal;
        if (_rider.HasOnlyGotOn || _rider.IsAllButThere) return null;
        if (!_player.IsHandsEmpty) return FindMark();
        if (!_rider.IsOnFoot || World.Find(_isWaiting) is not { } work) return FindGoods() ?? FindMark();
        if (work == _last && !_rider.HasHeadedFor(work.Post.Position, work.Post.Position)) return null; // the player has had enough of it
        return _rider.Rested() > Intent.Unsure || work.Worker != null ? work.Post : null;
    }

    private static bool IsPassedBy(SceneObject goal) => goal.Has<Doorstep>(out var door) && !door.IsMeant;

    private bool IsMeant(SceneObject goal) => _rider.IsOnFoot && goal == _reachedAfoot
        ? IsShortOf(goal, Lengths + Round, Round)
        : !IsLeft(goal) && IsShortOf(goal, HasOvershot || HasStoppedFor(goal) ? Lengths : NearMark.HalfStep);

    /// <param name="round">Metres more than straight on.</param>
    private bool IsShortOf(SceneObject spot, float most = NearMark.HalfStep, float round = Corner)
    {
        var distance = Vector3.Distance(_rider.Here, spot.Position);
        return distance > NearMark.Inside && distance < most
            && World.Space.Ways.Find(_rider.Here, spot.Position, _way) && _way.Length < distance + round;
    }
}
