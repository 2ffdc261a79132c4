/*
 * Pairs the rival's state machine with its states factory for the shared installer.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class JacobNPCStateMachineInstaller : ActorStateMachineInstaller<JacobNPCStateMachine, JacobNPCStatesFactory>;
