/*
 * Runs the pump assistant's states, which the given factory supplies to the base class.
 */
namespace GameCore.Gameplay.AI;

public sealed class PumpAssistantStateMachine(PumpAssistantStatesFactory statesFactory) : ActorStateMachine(statesFactory);
