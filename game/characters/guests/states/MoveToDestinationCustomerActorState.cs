namespace GameCore.Gameplay.AI.States;

/// <summary>On the way to a queue. Whoever is ahead and leaves makes the way shorter.</summary>
internal sealed class MoveToDestinationCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator)
    : CustomerActorState(stateMachine, customer, animator)
{
    public override void Enter() => WalkTo(Customer.TargetSlot!.Transform);

    public override void Update()
    {
        base.Update();
        if (IsPlaceGone) StateMachine.Enter<FindNextDestinationCustomerActorState>();
        else if (FreeSlotAhead() is { } ahead) MoveUp(ahead);
        else if (HasArrived(Customer.TargetSlot!.Transform)) StateMachine.Enter<QueueNavMeshCustomerActorState>();
    }
}
