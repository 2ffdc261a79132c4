namespace GameCore.Gameplay.AI.States;

/// <summary>
/// Appears near the player, where the camera does not see it, and walks up to a place at his side. If he has called it and waits, it brings
/// him its stirrup, or stays there for him if it is beside him already; where it has no room at his side he walks up to it. One that is held
/// up appears anew.
/// </summary>
internal sealed class FollowPlayerRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    RestingPlaces places,
    IMessagingClient messages,
    ICameraController camera,
    IPlayer player) : IState, IPayloadState<HorseCallRequestMessage>, IUpdateableState
{
    private const float CloseEnough = 13, NewWay = 0.25f; // squared distances
    private const float Berth = 2.4f; // metres between them on the way
    private const float Gallop = 10, Haste = 1.2f; // metres a second, and how much of its distance it makes good in one
    private const float ToCatchUp = 2.5f, Spurt = 18; // the same while he runs on and waits for it, and metres a second that it gains in one then
    private const float Hurried = 0.2f; // seconds for which she then waits behind others who stand in her way
    private const float Patience = 2.5f, Headway = 0.5f; // seconds, and metres in which it gets on
    private const float Ahead = 2; // metres before who runs and waits for it
    private const float DegreesASecond = 360; // by which it turns at his side
    private const float Stride = 1.1f; // metres: then he who has called it has gone on

    private readonly UnseenShortCut _shortCut = new(navigator, camera);
    private Vector3 _playerLastPosition;
    private Vector3? _place; // once he stands
    private Standing _why;
    private float _trot, _ease, _manners; // its usual speed, how fast it gains that, and how long it waits for others
    private bool _isAtHand, _isAwaited; // the latter: he has called it for a ride
    private bool _wasOnWay, _isSeen;
    private Vector3 _calledFrom;
    private double _calledAt;
    private Vector3 _lastSpot;
    private double _since; // when it came there
    private Action<HorseCallRequestMessage>? _hurry;
    private Vector3 _look; // at his side
    private Action<Vector3>? _turn;

    public bool IsCalled => _why == Standing.Called;

    /// <summary>He walks about where people work, and has not called it in.</summary>
    private bool IsKeptOut => !IsCalled && places.IsAmongWork(Player.Position);

    /// <summary>Where it waits for him outside it stays.</summary>
    private bool HasToFollow => Vector3.DistanceSquared(Player.Position, _playerLastPosition) > NewWay && !(_place != null && IsKeptOut);

    /// <summary>Also between two keys, if she is to take him up.</summary>
    private bool IsWalkingOn => player.IsMoving || horse.Wish.IsLeaving;

    private SceneObject Player => player.MoveController.Transform;
    private Ways Ways => horse.World.Space.Ways;

    public void Enter() => Come(Standing.Idle);

    public void Enter(HorseCallRequestMessage call) => Come(Standing.Called);

    public void Update()
    {
        if (horse.Wish.IsMet && !IsPassingThrough())
        {
            machine.Enter<MountedRidingHorseActorState>();
            horse.RidingMoveController.Mount((Player)player);
            return;
        }
        if (!_isAtHand && !Approach()) return;
        animator.Greet();
        if (_isAwaited && !horse.Wish.IsWithHim) player.StepUpTo(Ways.NearestFree(horse.RidingMoveController.MountPoint.Position));
        machine.Enter<StandbyRidingHorseActorState, Standing>(_isAwaited ? Standing.Awaited : _why);
    }

    public void Exit()
    {
        (navigator.NavMeshAgent.Speed, navigator.NavMeshAgent.Acceleration, navigator.NavMeshAgent.Patience) = (_trot, _ease, _manners);
        messages.Unsubscribe<HorseCallRequestMessage>(_hurry!);
    }

    /// <summary>It runs on out of another horse first: while its rider gets on, it cannot step aside.</summary>
    private bool IsPassingThrough() => navigator.NavMeshAgent.IsOnWay && places.IsInOther();

    /// <summary>Whether it has come.</summary>
    private bool Approach()
    {
        if (horse.Wish.IsDue && !IsCalled) Listen(Standing.Called); // he has only walked beside his work until now
        KeepWaiting();
        if (IsStuck())
        {
            if (!IsCalled && camera.IsVisibleView(horse.Object.Position)) return true; // nobody needs her elsewhere, and he sees her vanish
            _isAwaited &= navigator.GetSqrDistanceToTarget(Player.Position) > CloseEnough; // somebody stands where it would bring him its stirrup
            Appear(isStuck: true);
        }
        else if (IsRunningRoundOutOfSight()) Appear();
        if (HasToFollow || _place == null && !IsWalkingOn || IsForestalled()) GoToPlayer();
        var (haste, ease, manners) = horse.Wish.IsDue || _isAwaited ? (ToCatchUp, Spurt, Hurried) : (Haste, _ease, _manners);
        var left = MathF.Max(Vector3.Distance(horse.Object.Position, _playerLastPosition), navigator.NavMeshAgent.WayLeft);
        navigator.NavMeshAgent.Speed = Math.Clamp(left * haste, _trot, Gallop);
        navigator.NavMeshAgent.Acceleration = ease;
        navigator.NavMeshAgent.Patience = manners;
        animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
        return HasCome();
    }

    private void Come(Standing why)
    {
        (_trot, _ease, _manners) = (navigator.MaxVelocity, navigator.NavMeshAgent.Acceleration, navigator.NavMeshAgent.Patience);
        Listen(why);
        messages.Subscribe<HorseCallRequestMessage>(_hurry ??= Hurry, SubscriptionType.Disposable);
        var isOnFreeGround = Ways.IsFree(horse.Object.Position); // and not in a pool, out of which nobody can ride
        _isAtHand = IsCalled && isOnFreeGround && horse.Wish.IsAtHand;
        if (_isAtHand) return;
        navigator.EnableAgent();
        Appear();
    }

    private void Hurry(HorseCallRequestMessage message)
    {
        horse.Wish.Begin();
        Listen(Standing.Called);
        Appear();
    }

    private void Listen(Standing why)
    {
        _why = why;
        _isAwaited = IsCalled;
        (_calledFrom, _calledAt) = (Player.Position, horse.World.Clock.Time);
    }

    /// <summary>
    /// Who has walked on meanwhile and stops again is taken up there, unless he has come to work. To pick up coins is none, and steps that his work
    /// takes by itself do not count.
    /// </summary>
    private void KeepWaiting()
    {
        if (IsCalled && _wasOnWay && !IsWalkingOn)
            _isAwaited = player.Intent.SteeredAt < _calledAt || Vector3.Distance(Player.Position, _calledFrom) < Stride
                || player.Intent is { IsAtWork: false, IsSwinging: false } and ({ IsOnMark: false } or { IsBesideCoins: true } or { HasJustEarned: true });
        _wasOnWay = IsWalkingOn;
    }

    private void Appear(bool isStuck = false)
    {
        _shortCut.Take(Player.Position, isStuck, IsCalled);
        _since = horse.World.Clock.Time;
        GoToPlayer();
    }

    /// <summary>He saw it set out, round something long, and it has just left the picture.</summary>
    private bool IsRunningRoundOutOfSight()
    {
        const float Long = 12; // metres
        var wasSeen = _isSeen;
        _isSeen = camera.IsVisibleView(horse.Object.Position);
        return _isAwaited && wasSeen && !_isSeen && navigator.NavMeshAgent.WayLeft > Long;
    }

    /// <summary>A gate may have shut before it, or somebody does not budge.</summary>
    private bool IsStuck()
    {
        var (here, now) = (horse.Object.Position, horse.World.Clock.Time);
        if (Vector3.Distance(here, _lastSpot) > Headway || (!_isAwaited || IsWalkingOn) && navigator.GetSqrDistanceToTarget(Player.Position) <= CloseEnough)
        {
            _lastSpot = here;
            _since = now;
        }
        return now - _since > Patience;
    }

    /// <summary>A guest's horse, say, has come to stand where it would bring him its stirrup.</summary>
    private bool IsForestalled() => _isAwaited && !IsWalkingOn && _place is { } place && places.IsTaken(place);

    /// <summary>Where it will rest is only worth looking for while he stands.</summary>
    private void GoToPlayer()
    {
        _playerLastPosition = Player.Position;
        if (_isAwaited && !IsWalkingOn && places.FindAtHand(out var ahead) is { } atHand)
        {
            _place = atHand;
            _look = ahead;
            navigator.MoveTo(atHand, ahead, alignOnStop: false, onReached: _turn ??= Turn);
            return;
        }
        _isAwaited &= IsWalkingOn;
        var goesAlong = IsWalkingOn && !IsKeptOut;
        var beside = goesAlong ? null : places.FindBeside(IsCalled);
        _place = goesAlong ? null : beside ?? Player.Position;
        navigator.MoveTo(beside ?? BeforePlayer(), Player.Forward, alignOnStop: false);
    }

    /// <summary>He gets on as soon as it has turned.</summary>
    private void Turn(Vector3 place) =>
        navigator.LookAt(_look, MathF.Abs(Angles.Between(horse.Object.Yaw, Angles.YawOf(_look))) / DegreesASecond);

    /// <summary>It never runs into him, also where it finds no place or he does not stop.</summary>
    private Vector3 BeforePlayer()
    {
        if (horse.Wish.IsDue) return BeforeRunner(); // he gets on before she is there
        var here = horse.Object.Position;
        var way = (Player.Position - here).WithY(0);
        return way.Length() > Berth ? Player.Position - way.Direction() * Berth : here;
    }

    /// <summary>Who runs into a hedge is waited for on his side of it.</summary>
    private Vector3 BeforeRunner()
    {
        var feet = Ways.NearestFree(Player.Position);
        var ahead = Player.Position + Player.Forward * Ahead;
        return Ways.IsStraight(feet, ahead) ? ahead : feet;
    }

    private bool HasCome() => !horse.Wish.IsLeaving && (_place != null && !navigator.NavMeshAgent.IsOnWay
        || !_isAwaited && navigator.GetSqrDistanceToTarget(_playerLastPosition) <= CloseEnough
            && (places.IsWellHere(IsCalled) || _place == _playerLastPosition));
}
