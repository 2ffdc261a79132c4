namespace GameCore.Gameplay.AI.States;

/// <summary>On the way to a queue. A spot that comes free ahead is taken at once.</summary>
internal sealed class MoveSplineHorseActorState(HorseActorStateMachine stateMachine, HorseActor horse) : HorseActorState(stateMachine, horse)
{
    public override void Enter()
    {
        Horse.SplineNavigator.SetSpline(Horse.Destination!.Spline);
        RunToSlot();
    }

    public override void Update()
    {
        base.Update();
        KeepToSlot();
        if (SlotAhead is { IsReserved: false } ahead) MoveUp(ahead);
        if (IsArrived) StateMachine.Enter<QueueSplineHorseActorState>();
    }
}
