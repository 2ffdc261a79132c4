/*
 * Ties the tool assistant's state machine to its states factory through the base type's arguments.
 */
namespace GameCore.Gameplay.AI;

public sealed class ToolAssistantStateMachineInstaller : ActorStateMachineInstaller<ToolAssistantStateMachine, ToolAssistantStatesFactory>;
