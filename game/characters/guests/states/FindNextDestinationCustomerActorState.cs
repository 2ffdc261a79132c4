namespace GameCore.Gameplay.AI.States;

/// <summary>Chooses a place that has room, by chance. The way out is taken when there is no other.</summary>
public sealed class FindNextDestinationCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator, CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private readonly List<ActorInteractablePlace> _choices = [];

    public override void Enter()
    {
        var context = Customer.Context;
        if (context.Destinations.Count == 0 && context is { Point: null, Exit: { } exit }) context.Destinations = [exit];
    }

    public override void Update()
    {
        base.Update();
        if (Customer.Context.Destinations.Count == 0)
        {
            StateMachine.Enter<MoveToCustomerActorState>();
            return;
        }
        PutInOrder();
        if (!AINavigation.TryGetFreeSlot(_choices, out var place, out var slot)) return;
        Customer.Queue(place, slot);
        mood.GoOn();
        if (place is DespawnActorInteractablePlace) mood.SayGoodbye();
        StateMachine.Enter<MoveToDestinationCustomerActorState>();
    }

    private void PutInOrder()
    {
        _choices.Clear();
        var places = Customer.Context.Destinations;
        for (var i = 0; i < places.Count; i++)
            if (places[i] is not DespawnActorInteractablePlace) _choices.Add(places[i]);
        _choices.Shuffle(Customer.World.Chance);
        for (var i = 0; i < places.Count; i++)
            if (places[i] is DespawnActorInteractablePlace) _choices.Add(places[i]);
    }
}
