/*
 * Runs a guest horse's states, which HorseActorStatesFactory supplies.
 */
namespace GameCore.Gameplay.AI;

public sealed class HorseActorStateMachine(HorseActorStatesFactory statesFactory) : ActorStateMachine(statesFactory);
