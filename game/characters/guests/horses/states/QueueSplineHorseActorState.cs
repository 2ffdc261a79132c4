namespace GameCore.Gameplay.AI.States;

/// <summary>Stands in line and moves up, a moment after the one ahead. Who comes first stands first, whichever road the others take.</summary>
internal sealed class QueueSplineHorseActorState(HorseActorStateMachine stateMachine, HorseActor horse) : HorseActorState(stateMachine, horse)
{
    private IActorSlot? _entered;
    private float _remainingDelay;

    public override void Enter()
    {
        IsArrived = true;
        _entered = null;
        _remainingDelay = NewDelay();
    }

    public override void Update()
    {
        base.Update();
        if (IsArrived && _entered != Horse.TargetSlot)
        {
            _entered = Horse.TargetSlot!;
            _entered.Enter();
            if (Horse.Destination == null) return; // that was the way out
        }
        if (SlotAhead is not { } ahead)
        {
            if (IsArrived) StateMachine.Enter<InteractionHorseActorState>();
        }
        else if (IsArrived && FindLate(ahead) is { } late)
        {
            Horse.ChangeSpotsWith(late);
            RunToSlot();
        }
        else if (!ahead.IsReserved && (_remainingDelay -= Horse.World.Clock.Delta) <= 0)
        {
            MoveUp(ahead);
            _remainingDelay = NewDelay();
        }
    }

    /// <summary>Who has the spot ahead, and would have to come past this one to get there. All roads there end with the same stretch.</summary>
    private HorseActor? FindLate(IActorSlot ahead) => ahead.Actor is HorseActor other && Horse.Destination!.Place.InteractingEntity != other
        && other.SplineNavigator.RoadLeft > Horse.SplineNavigator.RoadLeft ? other : null;

    private float NewDelay() => Horse.SplineNavigator.QueueDelay.GetRandom(Horse.World.Chance);
}
