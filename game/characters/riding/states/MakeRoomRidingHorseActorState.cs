namespace GameCore.Gameplay.AI.States;

/// <summary>Takes a few steps aside, out of somebody's way.</summary>
internal sealed class MakeRoomRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages), IPayloadState<Retreat>
{
    private const float Patience = 4; // seconds, in case somebody blocks the way

    private Retreat _retreat;
    private double _givesUpAt;

    public bool IsCalled => _retreat.Why == Standing.Called;

    public void Enter(Retreat retreat)
    {
        Enter();
        _retreat = retreat;
        _givesUpAt = Horse.World.Clock.Time + Patience;
        Navigator.EnableAgent();
        Navigator.MoveTo(retreat.Room, Horse.Object.Forward, alignOnStop: false);
    }

    protected override void Step()
    {
        Animator.SetVelocity(Navigator.Velocity / Navigator.MaxVelocity);
        if (Navigator.NavMeshAgent.IsOnWay && Horse.World.Clock.Time <= _givesUpAt) return;
        var hasCome = player.IsMoving || IsCalled; // if it only stops beside him, he does not mean to ride
        Machine.Enter<StandbyRidingHorseActorState, Standing>(hasCome ? _retreat.Why : Standing.Left);
    }
}
