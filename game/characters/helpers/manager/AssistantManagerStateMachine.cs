/*
 * Runs the manager's states, which its states factory supplies.
 */
namespace GameCore.Gameplay.AI;

public sealed class AssistantManagerStateMachine(AssistantManagerStatesFactory statesFactory) : ActorStateMachine(statesFactory);
