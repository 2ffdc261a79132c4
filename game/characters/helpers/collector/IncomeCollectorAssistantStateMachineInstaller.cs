/*
 * Ties the collector's state machine to its states factory for installing.
 */
namespace GameCore.Gameplay.AI;

public sealed class IncomeCollectorAssistantStateMachineInstaller
    : ActorStateMachineInstaller<IncomeCollectorAssistantStateMachine, IncomeCollectorAssistantStatesFactory>;
