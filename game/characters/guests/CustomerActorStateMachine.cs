/*
 * Gives customers their own machine type, with states from CustomerActorStatesFactory.
 */
namespace GameCore.Gameplay.AI;

public sealed class CustomerActorStateMachine(CustomerActorStatesFactory statesFactory) : ActorStateMachine(statesFactory);
