/*
 * Gives the base factory the horse's four states; HorseActor.Initialize enters
 * FindNextDestinationHorseActorState.
 */
namespace GameCore.Gameplay.AI;

public sealed class HorseActorStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindNextDestinationHorseActorState),
    typeof(MoveSplineHorseActorState),
    typeof(QueueSplineHorseActorState),
    typeof(InteractionHorseActorState));
