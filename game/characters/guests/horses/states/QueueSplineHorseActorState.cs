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

    /// <summary>Who has the spot ahead, and would have to come past this one to get there.</summary>
    private HorseActor? FindLate(IActorSlot ahead)
    {
        var spot = ahead.Transform.Position;
        return ahead.Actor is HorseActor other && Horse.Destination!.Place.InteractingEntity != other
            && Vector3.Distance(other.Object.Position, spot) > Vector3.Distance(Horse.Object.Position, spot) ? other : null;
    }

    private float NewDelay() => Horse.SplineNavigator.QueueDelay.GetRandom(Horse.World.Chance);
}
