/*
 * Watches two things while the guest rides: once IsRiding is false it hands over to getting off,
 * and when the horse heads home the guest says goodbye, once for each time the state is entered.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Sits in the saddle, until a place asks them to get off.</summary>
internal sealed class RidingCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private bool _hasSaidGoodbye;

    public override void Enter()
    {
        _hasSaidGoodbye = false;
        // Needed here too, because a guest who is still mounted comes straight from choosing,
        // without the mounting state.
        Customer.SetOnFoot(false);
    }

    public override void Update()
    {
        if (!Customer.Context.IsRiding) StateMachine.Enter<DismountCustomerActorState>();
        else if (!_hasSaidGoodbye && Customer.Context.Horse!.IsGoingHome)
        {
            _hasSaidGoodbye = true;
            mood.BeServed(isRiding: true);
            mood.SayGoodbye();
        }
    }
}
