/*
 * Gives the rival a state machine type of its own, fed by its states factory.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class JacobNPCStateMachine(JacobNPCStatesFactory statesFactory) : ActorStateMachine(statesFactory);
