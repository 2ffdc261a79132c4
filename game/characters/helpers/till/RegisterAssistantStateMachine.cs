/*
 * Runs the register assistant's states, which the given factory supplies to the base class.
 */
namespace GameCore.Gameplay.AI;

public sealed class RegisterAssistantStateMachine(RegisterAssistantStatesFactory statesFactory) : ActorStateMachine(statesFactory);
