namespace GameCore.Gameplay.AI.States;

/// <summary>Is being served, turns round with a smile, and keeps the front of the queue until it is clear where to go next.</summary>
internal sealed class InteractionCustomerActorState : CustomerActorState
{
    private const float TurningTime = 0.22f, BeamingTime = 0.75f;

    private readonly CustomerMood _mood;
    private readonly Action _complete;
    private bool _isCompleted;
    private float _beamed;

    public InteractionCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator, CustomerMood mood)
        : base(stateMachine, customer, animator)
    {
        _mood = mood;
        _complete = Complete;
    }

    public override void Enter()
    {
        _isCompleted = false;
        _beamed = 0;
        _mood.Greet();
        Customer.Destination!.StartInteraction(Customer, _complete);
    }

    public override void Update()
    {
        base.Update();
        if (_isCompleted) _beamed += Delta;
        else _mood.Wait(Delta);
        if (_beamed >= BeamingTime || IsPlaceGone) StateMachine.Enter<FindNextDestinationCustomerActorState>();
    }

    private void Complete()
    {
        _isCompleted = true;
        _mood.BeServed();
        Navigator.LookAt(-Vector3.UnitZ, TurningTime); // to the player
        Customer.Context.Destinations = Customer.Destination!.NextDestinations;
    }
}
