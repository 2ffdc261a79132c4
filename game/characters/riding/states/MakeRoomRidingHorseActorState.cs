namespace GameCore.Gameplay.AI.States;

/// <summary>Takes a few steps aside, out of somebody's way.</summary>
internal sealed class MakeRoomRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages), IPayloadState<Errand>
{
    private const float Patience = 4; // seconds, in case somebody blocks the way

    private Errand _errand;
    private double _givesUpAt;

    public void Enter(Errand errand)
    {
        Enter();
        _errand = errand;
        _givesUpAt = Horse.World.Clock.Time + Patience;
        Navigator.EnableAgent();
        Navigator.MoveTo(errand.Room, Horse.Object.Forward, alignOnStop: false);
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity / Navigator.MaxVelocity);
        if (Navigator.NavMeshAgent.IsOnWay && Horse.World.Clock.Time <= _givesUpAt) return;
        var hasCome = player.IsMoving || _errand.Why == Standing.Called; // if it only stops beside him, he does not mean to ride
        Machine.Enter<StandbyRidingHorseActorState, Standing>(hasCome ? _errand.Why : Standing.Left);
    }
}
