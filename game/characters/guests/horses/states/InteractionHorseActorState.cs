/*
 * Starts the interaction with the place on entering and waits for its callback. Complete gives up
 * the spot and swaps the horse's road, but only raises a flag; the next Update changes the state.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Is being served. Afterwards it takes the road that leads on from the place.</summary>
internal sealed class InteractionHorseActorState(HorseActorStateMachine stateMachine, HorseActor horse) : HorseActorState(stateMachine, horse)
{
    private bool _isNextMove;
    private Action? _complete;

    public override void Enter()
    {
        _isNextMove = false;
        Horse.Destination!.Place.StartInteraction(Horse, _complete ??= Complete);
    }

    public override void Update()
    {
        base.Update();
        if (_isNextMove) StateMachine.Enter<FindNextDestinationHorseActorState>();
    }

    private void Complete()
    {
        var place = Horse.Destination!.Place;
        Horse.LeaveQueue();
        // With no road here, the next state finds no destination and tries again at each update,
        // so the horse stands still.
        Horse.Context.SplineRoad = place.Object.Find<SplineRoad>();
        if (Horse.Context.SplineRoad == null && place is not DespawnActorInteractablePlace)
            Horse.World.Log.Warning($"[HorseActor] No road leads on from {place.Object.Path}, so the horse stays there.");
        _isNextMove = true;
    }
}
