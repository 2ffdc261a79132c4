/*
 * Hands the base factory the container and the tool assistant's searching, fetching and mending
 * state types.
 */
namespace GameCore.Gameplay.AI;

public sealed class ToolAssistantStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindWorkplaceToolAssistantState),
    typeof(TakeToolItemToolAssistantState),
    typeof(MoveToWorkplaceToolAssistantState));
