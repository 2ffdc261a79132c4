/*
 * Runs the tool assistant's states, which the given factory supplies to the base class.
 */
namespace GameCore.Gameplay.AI;

public sealed class ToolAssistantStateMachine(ToolAssistantStatesFactory statesFactory) : ActorStateMachine(statesFactory);
