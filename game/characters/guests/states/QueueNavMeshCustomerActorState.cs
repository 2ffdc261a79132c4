/*
 * Brings a guest forward slot by slot and starts the interaction from the slot that has none
 * ahead. Each slot is entered once on arrival: _isArrived blocks a second call until a move up
 * clears it.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Stands in line and moves up, a moment after the one ahead.</summary>
internal sealed class QueueNavMeshCustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator,
    CustomerMood mood)
    : CustomerActorState(stateMachine, customer, animator)
{
    private bool _isArrived;
    private float _remainingDelay;

    public override void Enter()
    {
        _isArrived = false;
        _remainingDelay = NewDelay();
    }

    public override void Update()
    {
        base.Update();
        mood.Wait(Delta);
        if (IsPlaceGone)
        {
            StateMachine.Enter<FindNextDestinationCustomerActorState>();
            return;
        }
        // The delay runs only while the slot ahead is free, since && skips the subtraction
        // otherwise. With 0.5 seconds drawn, the guest sets off once the gap has been open for 0.5
        // seconds in all.
        if (FreeSlotAhead() is { } ahead && (_remainingDelay -= Delta) <= 0)
        {
            MoveUp(ahead);
            _isArrived = false;
            _remainingDelay = NewDelay();
        }
        var slot = Customer.TargetSlot!;
        if (_isArrived || !HasArrived(slot.Transform)) return;
        _isArrived = true;
        slot.Enter();
        if (Customer.Destination is not { } place) return; // that was the way out
        if (place.GetHigherOrDefaultPrioritySlot(slot) == null) StateMachine.Enter<InteractionCustomerActorState>();
    }

    private float NewDelay() => Navigator.QueueDelay.GetRandom(Customer.World.Chance);
}
