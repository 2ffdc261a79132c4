namespace GameCore.Gameplay.AI.States;

/// <summary>Chooses a place that has room, by chance. The way out is taken when there is no other.</summary>
public sealed class FindNextDestinationCustomerActorState(CustomerActorStateMachine stateMachine, CustomerActor customer, CustomerAnimatorController animator, CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private readonly List<ActorInteractablePlace> _choices = [];

    public override void Enter() { }

    public override void Update()
    {
        base.Update();
        PutInOrder();
        if (_choices.Count == 0)
        {
            StateMachine.Enter<MoveToCustomerActorState>();
            return;
        }
        if (!AINavigation.TryGetFreeSlot(_choices, out var place, out var slot)) return;
        Customer.Queue(place, slot);
        mood.GoOn();
        if (place is DespawnActorInteractablePlace) mood.SayGoodbye();
        StateMachine.Enter<MoveToDestinationCustomerActorState>();
    }

    private void PutInOrder()
    {
        _choices.Clear();
        var (places, isAnyOpen) = (Customer.Context.Destinations, false);
        for (var i = 0; i < places.Count; i++)
            if (places[i] is not DespawnActorInteractablePlace) _choices.Add(places[i]);
        _choices.Shuffle(Customer.World.Chance);
        for (var i = 0; i < places.Count; i++)
        {
            if (places[i] is DespawnActorInteractablePlace) _choices.Add(places[i]);
            isAnyOpen |= places[i].IsActiveAndEnabled;
        }
        if (!isAnyOpen && Customer.Context is { Point: null, Exit: { } exit }) _choices.Add(exit); // nobody waits for what is closed
    }
}
