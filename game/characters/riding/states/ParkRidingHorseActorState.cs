namespace GameCore.Gameplay.AI.States;

/// <summary>Walks home, until it is there or somebody comes near.</summary>
internal sealed class ParkRidingHorseActorState(
    RidingHorseStateMachine machine, RidingHorseActor horse, NavMeshNavigator navigator, RidingHorseAnimatorController animator, IMessagingClient messages)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages)
{
    public override void Enter()
    {
        base.Enter();
        Navigator.EnableAgent();
    }

    protected override void Step()
    {
        var home = Horse.Context.DefaultLocation;
        if (!Navigator.NavMeshAgent.IsOnWay) Navigator.MoveTo(home);
        Animator.SetVelocity(Navigator.Velocity / Navigator.MaxVelocity);
        if (Navigator.HasArrived(home.Position) || Horse.Context.InteractionEntities.Count > 0) Machine.Enter<StandbyRidingHorseActorState>();
    }
}
