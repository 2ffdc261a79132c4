/*
 * Pairs the narrator's state machine with its states factory for the shared installer.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class NarratorActorStateMachineInstaller : ActorStateMachineInstaller<NarratorActorStateMachine, NarratorActorStatesFactory>;
