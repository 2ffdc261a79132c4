namespace GameCore.Gameplay.AI.States;

/// <summary>Walks back to the horse. The last step to the stirrup belongs to getting on, so whoever stands in the way keeps nobody from leaving.</summary>
internal sealed class MoveToMountPointCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator)
    : CustomerActorState(stateMachine, customer, animator)
{
    private const float LastStep = 0.4f, LongestWalk = 6; // metres, seconds

    private float _walked;

    private SceneObject MountPoint => Customer.Context.Horse!.MountController.MountPoint;

    public override void Enter()
    {
        _walked = 0;
        WalkTo(MountPoint);
    }

    public override void Update()
    {
        base.Update();
        _walked += Delta;
        var isThere = Navigator.GetSqrDistanceToTarget(MountPoint.Position) <= LastStep * LastStep;
        if (!Customer.Context.IsRiding) StateMachine.Enter<FindNextDestinationCustomerActorState>();
        else if (isThere || _walked > LongestWalk) StateMachine.Enter<MountCustomerActorState>();
    }
}
