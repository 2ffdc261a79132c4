namespace GameCore.Gameplay.AI.States;

/// <summary>Takes a few steps aside, away from where the player works.</summary>
internal sealed class MakeRoomRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages)
{
    private const float Patience = 4; // seconds, in case somebody blocks the way

    private double _givesUpAt;

    public override void Enter()
    {
        base.Enter();
        _givesUpAt = Horse.World.Clock.Time + Patience;
        Navigator.EnableAgent();
        Navigator.MoveTo(Horse.Context.Room, Horse.Object.Forward, alignOnStop: false);
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity / Navigator.MaxVelocity);
        if (!Navigator.HasArrived(Horse.Context.Room) && Horse.World.Clock.Time <= _givesUpAt) return;
        if (!player.IsMoving) Horse.Context.LeavingRider = player.MoveController.Transform; // even if it stops beside him, he has not come to ride
        Machine.Enter<StandbyRidingHorseActorState>();
    }
}
