/*
 * Takes the guest off their feet before the seat mounts them, then waits until the seat reports
 * them seated and goes on to riding.
 */
namespace GameCore.Gameplay.AI.States;

internal sealed class MountCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator)
    : CustomerActorState(stateMachine, customer, animator)
{
    private MountController Seat => Customer.Context.Horse!.MountController;

    public override void Enter()
    {
        Customer.SetOnFoot(false);
        Seat.Mount(Customer);
    }

    public override void Update()
    {
        if (Seat.IsSeated) StateMachine.Enter<RidingCustomerActorState>();
    }
}
