/*
 * Names the state types of the manager's round: search, walk there, watch.
 */
namespace GameCore.Gameplay.AI;

public sealed class AssistantManagerStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(SearchingPlaceAssistantManagerState),
    typeof(MoveToInteractingPlaceAssistantManagerState),
    typeof(InteractionAssistantManagerState));
