/*
 * Hands the base factory the container and the register assistant's searching and serving state
 * types.
 */
namespace GameCore.Gameplay.AI;

public sealed class RegisterAssistantStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindWorkplaceRegisterAssistantState), typeof(MoveToWorkplaceRegisterAssistantState));
