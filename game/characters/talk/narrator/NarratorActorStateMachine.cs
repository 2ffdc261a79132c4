/*
 * Gives the narrator a state machine type of its own, fed by its states factory.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class NarratorActorStateMachine(NarratorActorStatesFactory statesFactory) : ActorStateMachine(statesFactory);
