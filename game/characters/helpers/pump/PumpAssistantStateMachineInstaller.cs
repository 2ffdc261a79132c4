/*
 * Ties the pump assistant's state machine to its states factory through the base type's arguments.
 */
namespace GameCore.Gameplay.AI;

public sealed class PumpAssistantStateMachineInstaller : ActorStateMachineInstaller<PumpAssistantStateMachine, PumpAssistantStatesFactory>;
