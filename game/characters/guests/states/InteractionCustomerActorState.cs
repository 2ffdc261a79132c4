namespace GameCore.Gameplay.AI.States;

/// <summary>Is being served, turns round with a smile, and keeps the front of the queue until it is clear where to go next.</summary>
public sealed class InteractionCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private const float TurningTime = 0.22f, BeamingTime = 0.75f;

    private bool _isCompleted;
    private float _beamed;
    private Action? _complete;

    public override void Enter()
    {
        (_isCompleted, _beamed) = (false, 0);
        mood.Greet();
        Customer.Destination!.StartInteraction(Customer, _complete ??= Complete);
    }

    public override void Update()
    {
        base.Update();
        if (_isCompleted) _beamed += Delta;
        else mood.Wait(Delta);
        if (_beamed >= BeamingTime || IsPlaceGone) StateMachine.Enter<FindNextDestinationCustomerActorState>();
    }

    private void Complete()
    {
        _isCompleted = true;
        mood.BeServed();
        Navigator.LookAt(-Vector3.UnitZ, TurningTime); // to the player
        Customer.Context.Destinations = Customer.Destination!.NextDestinations;
    }
}
