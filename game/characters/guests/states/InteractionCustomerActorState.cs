namespace GameCore.Gameplay.AI.States;

/// <summary>Is being served, and keeps the front of the queue until it is clear where to go next.</summary>
public sealed class InteractionCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private bool _isCompleted;

    public override void Enter()
    {
        _isCompleted = false;
        mood.Greet();
        Customer.Destination!.StartInteraction(Customer, Complete);
    }

    public override void Update()
    {
        base.Update();
        mood.Wait(Delta);
        if (_isCompleted || IsPlaceGone) StateMachine.Enter<FindNextDestinationCustomerActorState>();
    }

    private void Complete()
    {
        _isCompleted = true;
        mood.BeServed();
        Customer.Context.Destinations = Customer.Destination!.NextDestinations;
    }
}
