namespace GameCore.Gameplay.AI.States;

/// <summary>Stands and lets the player get on. It makes room where it is in the way; left alone for a while, it comes along or goes home.</summary>
internal sealed class StandbyRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    RidingMoveController riding,
    RestingPlaces places,
    InteractableArea mountArea,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages), IPayloadState<Standing>
{
    private const float LookEvery = 0.3f, TurnSeconds = 0.5f;
    private const float Ease = 1; // seconds until it asks itself again whether to come along
    private const float Courtesy = 3, Glance = 1.5f; // seconds in which who has called it may get on, whatever it is in the way of; and who just comes

    private readonly MountRing _ring = new(horse.Object, mountArea, player, horse.Wish);
    private Standing _why;
    private float _remainingStandingTime;
    private double _nextLook;
    private float _sought; // for how long

    public bool IsCalled => _why == Standing.Called;

    /// <summary>It does not leave who has called it to his side, nor what it enjoys.</summary>
    public bool MayMakeRoom => !_ring.IsAwaited && !Horse.IsEnjoying;

    /// <summary>While the picture belongs to somebody else it stays where it is, and does not walk through that after its rider.</summary>
    protected override bool IsFree => !places.IsGreatMoment;

    public void MakeRoom(Vector3 room) => Machine.Enter<MakeRoomRidingHorseActorState, Retreat>(new(room, _why));

    public override void Enter() => Enter(Standing.Idle);

    public void Enter(Standing why)
    {
        base.Enter();
        _why = why == Standing.Awaited ? Standing.Called : why; // for as long as he waits, only its ring minds
        _sought = 0;
        _remainingStandingTime = Horse.MaxStandingDuration;
        Navigator.DisableAgent();
        _ring.Open(why);
        if (!_ring.IsAwaited) Look();
    }

    public override void Exit()
    {
        base.Exit();
        _ring.Close();
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity);
        if (!IsFree) return;
        if (_ring.FindRider() is { } rider && !Navigator.IsTurning) Mount(rider);
        else if (FindRoom() is { } room) MakeRoom(room);
        else if (Horse.Context.InteractionEntities.Count > 0) _remainingStandingTime = Horse.MaxStandingDuration;
        else if ((_remainingStandingTime -= Horse.World.Clock.Delta) <= 0) StopWaiting();
    }

    private void Look() => Navigator.LookAt(places.FindLook(isCalled: IsCalled), TurnSeconds);

    private void StopWaiting()
    {
        if (Horse.IsFollowEnabled && places.IsInCompany()) _remainingStandingTime = Ease;
        else if (Horse.IsFollowEnabled) Machine.Enter<FollowPlayerRidingHorseActorState>();
        else Machine.Enter<ParkRidingHorseActorState>();
    }

    /// <summary>The rider counts from the first step, so that nobody can miss what is asked of them meanwhile.</summary>
    private void Mount(Player rider)
    {
        Machine.Enter<MountedRidingHorseActorState>();
        riding.Mount(rider);
    }

    /// <summary>A place may have opened beneath its hooves or been built around it, or its rider has got off at one, or on a road.</summary>
    private Vector3? FindRoom()
    {
        if (!MayMakeRoom || Horse.World.Clock.Time < _nextLook) return null;
        _nextLook = Horse.World.Clock.Time + LookEvery;
        var isWanted = IsCalled || Horse.Wish.IsOpen; // then it stays at hand
        var mayRide = IsCalled || !player.Intent.HasComeToClear && (isWanted || player.IsHandsEmpty);
        _sought = mayRide && places.IsSought(hasCome: _sought > 0) ? _sought + LookEvery : 0;
        if (_sought > 0 && _sought < (isWanted ? Courtesy : Glance)) return null;
        if (places.FindBetter(isWanted, isCompany: isWanted || Horse.IsFollowEnabled, isLeft: _why == Standing.Left) is { } room) return room;
        if (riding.Body.NoseMeets(Horse.Object.Position, Horse.Object.Forward)) Look(); // one has sprung up in its face
        return null;
    }
}
