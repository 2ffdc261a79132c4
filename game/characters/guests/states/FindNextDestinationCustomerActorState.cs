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
        if (_choices.Count == 0 && Customer.Context.Destinations.Count == 0)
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

    /// <summary>Those that are open, the ways out last. Nobody waits for what is closed as long as there is a way home.</summary>
    private void PutInOrder()
    {
        _choices.Clear();
        var places = Customer.Context.Destinations;
        for (var i = 0; i < places.Count; i++)
            if (places[i] is not DespawnActorInteractablePlace && IsOpen(places[i])) _choices.Add(places[i]);
        _choices.Shuffle(Customer.World.Chance);
        for (var i = 0; i < places.Count; i++)
            if (places[i] is DespawnActorInteractablePlace && IsOpen(places[i])) _choices.Add(places[i]);
        if (_choices.Count == 0 && Customer.Context is { Point: null, Exit: { } exit }) _choices.Add(exit);
    }

    private bool IsOpen(ActorInteractablePlace place) => place.IsActiveAndEnabled
        && Customer.World.Space.Ways.IsReachable(Customer.Object.Position, place.ActorHolder.Slots[0].Transform.Position);
}
