namespace GameCore.Gameplay.AI.States;

/// <summary>Nothing to do: goes to where such guests wait, or stays, until there is somewhere to go.</summary>
internal sealed class MoveToCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator)
    : CustomerActorState(stateMachine, customer, animator)
{
    private SceneObject? _point;

    public override void Enter()
    {
        Customer.LeaveQueue(); // those behind want to go on
        _point = null;
        if (Customer.Context.Point == null)
            Customer.World.Log.Warning($"[CustomerActor] {Customer.Object.Path} has nowhere to go. Let its last place lead to a way out.");
    }

    public override void Update()
    {
        base.Update();
        var point = Customer.Context.Point;
        if (point != null && point != _point) WalkTo(_point = point);
        if (Customer.Context.IsRiding || Customer.Context.Destinations.Count > 0) StateMachine.Enter<FindNextDestinationCustomerActorState>();
    }
}
