/*
 * Names the state types among which a carrier moves, from searching to fetching, delivering and
 * throwing away.
 */
namespace GameCore.Gameplay.AI;

public sealed class CarrierAssistantStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindWorkplaceCarrierAssistantState),
    typeof(MoveToHolderCarrierAssistantState),
    typeof(MoveToSpawnerCarrierAssistantState),
    typeof(MoveToTrashCarrierAssistantState));
