namespace GameCore.Gameplay.AI.States;

/// <summary>Asks its road for a place that has room, until there is one.</summary>
internal sealed class FindNextDestinationHorseActorState(HorseActorStateMachine stateMachine, HorseActor horse) : HorseActorState(stateMachine, horse)
{
    public override void Enter() { }

    public override void Update()
    {
        base.Update();
        if (Horse.Context.SplineRoad?.GetRandomDestination() is not { } destination || !destination.Place.TryGetFreeSlot(out var slot)) return;
        Horse.Queue(destination, slot);
        StateMachine.Enter<MoveSplineHorseActorState>();
    }
}
