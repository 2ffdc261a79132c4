/*
 * Decides where a guest goes next, and tries again at each update until something is found. A
 * rider goes on to the saddle or walks back to the horse; anyone else draws from the open places
 * and queues for a free slot before setting out.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Chooses by chance among the places that have room, but first where a guest is waited for. Whom none can take goes home.</summary>
internal sealed class FindNextDestinationCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private readonly List<ActorInteractablePlace> _choices = new(8);

    public override void Enter() { }

    public override void Update()
    {
        base.Update();
        if (!Customer.Context.IsRiding) ChoosePlace();
        else if (Customer.Context.Horse!.MountController.IsMounted) StateMachine.Enter<RidingCustomerActorState>();
        else StateMachine.Enter<MoveToMountPointCustomerActorState>();
    }

    private void ChoosePlace()
    {
        FindChoices();
        // Exit is among the choices when there is one, so this needs a guest with neither places
        // nor exit. If there are places but all are closed or out of reach, the guest stays in
        // this state and looks again.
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

    private void FindChoices()
    {
        _choices.Clear();
        var places = Customer.Context.Destinations;
        for (var i = 0; i < places.Count; i++)
            if (IsOpen(places[i])) _choices.Add(places[i]);
        _choices.Shuffle(Customer.World.Chance);
        var expecting = _choices.FindIndex(static place => place.IsExpecting);
        // An index of 0 is already first and -1 means none. With A, B, C and C expecting, the
        // order becomes C, B, A.
        if (expecting > 0) (_choices[0], _choices[expecting]) = (_choices[expecting], _choices[0]);
        // Added after the shuffle, so that the way out stays last.
        if (Customer.Context.Exit is { } exit) _choices.Add(exit);
    }

    private bool IsOpen(ActorInteractablePlace place) => place.IsActiveAndEnabled
        && Customer.World.Space.Ways.IsReachable(Customer.Object.Position, place.ActorHolder.Slots[0].Transform.Position);
}
