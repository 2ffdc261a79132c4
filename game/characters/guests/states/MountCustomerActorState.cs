namespace GameCore.Gameplay.AI.States;

public sealed class MountCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator)
    : CustomerActorState(stateMachine, customer, animator)
{
    private bool _isMounted;

    public override void Enter()
    {
        _isMounted = false;
        Customer.SetOnFoot(false);
        Customer.Context.Horse!.MountController.Mount(Customer, () => _isMounted = true);
    }

    public override void Update()
    {
        if (_isMounted) StateMachine.Enter<RidingCustomerActorState>();
    }
}
