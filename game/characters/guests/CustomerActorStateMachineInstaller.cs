/*
 * Closes the generic installer over the customer's machine and states factory.
 */
namespace GameCore.Gameplay.AI;

public sealed class CustomerActorStateMachineInstaller : ActorStateMachineInstaller<CustomerActorStateMachine, CustomerActorStatesFactory>;
