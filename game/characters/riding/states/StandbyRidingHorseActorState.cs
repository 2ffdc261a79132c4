namespace GameCore.Gameplay.AI.States;

/// <summary>Stands and lets the player get on. Left alone for a while, it comes along or goes home.</summary>
internal sealed class StandbyRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    RidingMoveController riding,
    InteractableArea mountArea,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages)
{
    private const float StepBack = 2.1f, LookEvery = 0.3f, TurnSeconds = 0.5f, MountAfter = 0.12f;

    private float _remainingStandingTime;
    private double _nextLook;
    private Action<IInteractionEntity>? _letMount;
    private Player? _guest; // has stopped in the ring
    private float _guestStood;

    public override void Enter()
    {
        base.Enter();
        mountArea.OnAreaEnter += _letMount ??= LetMount;
        _remainingStandingTime = Horse.MaxStandingDuration;
        Navigator.DisableAgent();
        TurnFromWalls();
        if (Horse.Context.LeavingRider == null) mountArea.Show();
    }

    public override void Exit()
    {
        base.Exit();
        mountArea.Hide();
        mountArea.OnAreaEnter -= _letMount;
        _guest = null;
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity);
        if (Horse.Context.LeavingRider is { } rider && Vector3.Distance(rider.Position, Horse.Object.Position) > StepBack)
        {
            Horse.Context.LeavingRider = null;
            mountArea.Show();
        }
        if (WantsToRide()) Mount(_guest!);
        else if (MustMakeRoom()) Machine.Enter<MakeRoomRidingHorseActorState>();
        else if (Horse.Context.InteractionEntities.Count > 0) _remainingStandingTime = Horse.MaxStandingDuration;
        else if ((_remainingStandingTime -= Horse.World.Clock.Delta) <= 0) StopWaiting();
    }

    private void StopWaiting()
    {
        Horse.Context.IsCalled = false;
        if (Horse.IsFollowEnabled) Machine.Enter<FollowPlayerRidingHorseActorState>();
        else Machine.Enter<ParkRidingHorseActorState>();
    }

    /// <summary>A horse that found its own way may have stopped with its head or its rump in a hedge. If only one can be free, it is the head.</summary>
    private void TurnFromWalls()
    {
        Vector3? best = null;
        foreach (var ahead in Workplaces.Directions(Horse.Object.Yaw))
        {
            if (riding.Body.NoseMeets(Horse.Object.Position, ahead)) continue;
            best ??= ahead;
            if (!riding.Body.Fits(Horse.Object.Position, ahead)) continue;
            best = ahead;
            break;
        }
        if (best is { } way) Navigator.LookAt(way, TurnSeconds);
    }

    /// <summary>A place may have opened beneath its hooves or been built around it, or its rider has got off at one, or on a road.</summary>
    private bool MustMakeRoom()
    {
        if (Horse.World.Clock.Time < _nextLook) return false;
        _nextLook = Horse.World.Clock.Time + LookEvery;
        if (Horse.Workplaces.FindRoom(riding.Body, player.MoveController.Transform.Position) is { } room)
        {
            Horse.Context.Room = room;
            return true;
        }
        if (riding.Body.NoseMeets(Horse.Object.Position, Horse.Object.Forward)) TurnFromWalls(); // one has sprung up in its face
        return false;
    }

    private void LetMount(IInteractionEntity entity)
    {
        _guest = entity as Player;
        _guestStood = 0;
    }

    /// <summary>
    /// A horse that follows is never far. Who stops beside it only between two keys has not come for a ride, and neither has he
    /// who swings his axe there, unless he has called it.
    /// </summary>
    private bool WantsToRide()
    {
        var isAtWork = _guest?.CurrentInteractionState == PlayerInteractionState.Interacting && !Horse.Context.IsCalled;
        if (!mountArea.IsEntityInside || riding.IsMounted || isAtWork) _guest = null;
        _guestStood = _guest is { IsMoving: false } ? _guestStood + Horse.World.Clock.Delta : 0;
        return _guestStood >= MountAfter;
    }

    /// <summary>The rider counts from the first step, so that nobody can miss what is asked of them meanwhile.</summary>
    private void Mount(Player rider)
    {
        Horse.Context.IsCalled = false;
        Machine.Enter<MountedRidingHorseActorState>();
        riding.Mount(rider);
    }
}
