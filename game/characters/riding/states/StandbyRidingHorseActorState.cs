namespace GameCore.Gameplay.AI.States;

/// <summary>Stands and lets the player get on. Left alone for a while, it comes along or goes home.</summary>
public sealed class StandbyRidingHorseActorState(
    RidingHorseStateMachine machine, RidingHorseActor horse, NavMeshNavigator navigator, RidingHorseAnimatorController animator, IMessagingClient messages,
    RidingMoveController riding, InteractableArea mountArea)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages)
{
    private const float StepBack = 2.1f, LookEvery = 0.3f;

    private float _remainingStandingTime;
    private double _nextLook;

    public override void Enter()
    {
        base.Enter();
        mountArea.OnAreaEnter += LetMount;
        _remainingStandingTime = Horse.MaxStandingDuration;
        Navigator.DisableAgent();
        if (Horse.Context.LeavingRider == null) mountArea.Show();
    }

    public override void Exit()
    {
        base.Exit();
        mountArea.Hide();
        Horse.Context.LeavingRider = null;
        mountArea.OnAreaEnter -= LetMount;
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity);
        if (Horse.Context.LeavingRider is { } rider && Vector3.Distance(rider.Position, Horse.Object.Position) > StepBack)
        {
            Horse.Context.LeavingRider = null;
            mountArea.Show();
        }
        if (MustMakeRoom()) Machine.Enter<MakeRoomRidingHorseActorState>();
        else if (Horse.Context.InteractionEntities.Count > 0) _remainingStandingTime = Horse.MaxStandingDuration;
        else if ((_remainingStandingTime -= Horse.World.Clock.Delta) > 0) return;
        else if (Horse.IsFollowEnabled) Machine.Enter<FollowPlayerRidingHorseActorState>();
        else Machine.Enter<ParkRidingHorseActorState>();
    }

    /// <summary>A place may have opened beneath its hooves, or its rider has got off at one.</summary>
    private bool MustMakeRoom()
    {
        if (Horse.World.Clock.Time < _nextLook) return false;
        _nextLook = Horse.World.Clock.Time + LookEvery;
        if (!Horse.Workplaces.AreNear(Horse.Object.Position) || Horse.Workplaces.FindRoom(Horse.Object) is not { } room) return false;
        Horse.Context.Room = room;
        return true;
    }

    /// <summary>The rider counts from the first step, so that nobody can miss what is asked of them meanwhile.</summary>
    private void LetMount(IInteractionEntity entity)
    {
        if (entity is not Player player || riding.IsMounted) return;
        Machine.Enter<MountedRidingHorseActorState>();
        riding.Mount(player);
    }
}
