/*
 * Runs the collector's states, which its states factory supplies.
 */
namespace GameCore.Gameplay.AI;

public sealed class IncomeCollectorAssistantStateMachine(IncomeCollectorAssistantStatesFactory statesFactory) : ActorStateMachine(statesFactory);
