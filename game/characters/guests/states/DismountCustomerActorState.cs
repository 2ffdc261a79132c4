/*
 * Starts getting off on entering, then asks the seat at each update. Only when it is no longer
 * mounted is the guest put on foot and sent to choose a place.
 */
namespace GameCore.Gameplay.AI.States;

internal sealed class DismountCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private MountController Seat => Customer.Context.Horse!.MountController;

    public override void Enter()
    {
        mood.Greet();
        Seat.Dismount();
    }

    public override void Update()
    {
        if (Seat.IsMounted) return;
        Customer.SetOnFoot(true);
        StateMachine.Enter<FindNextDestinationCustomerActorState>();
    }
}
