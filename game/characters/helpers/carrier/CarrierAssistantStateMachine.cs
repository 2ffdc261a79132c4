/*
 * Runs the carrier's states, which its states factory supplies.
 */
namespace GameCore.Gameplay.AI;

public sealed class CarrierAssistantStateMachine(CarrierAssistantStatesFactory statesFactory) : ActorStateMachine(statesFactory);
