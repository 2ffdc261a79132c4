/*
 * Ties the horse's state machine to its states factory.
 */
namespace GameCore.Gameplay.AI;

public sealed class HorseActorStateMachineInstaller : ActorStateMachineInstaller<HorseActorStateMachine, HorseActorStatesFactory>;
