/*
 * Names the state types of the collector's round: choose a pile, set off, watch it, or return and
 * wait.
 */
namespace GameCore.Gameplay.AI;

public sealed class IncomeCollectorAssistantStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindIncomeHolderAssistantState),
    typeof(MoveAlongNavMeshIncomeAssistantState),
    typeof(CheckIncomeAmountAssistantState),
    typeof(WaitForIncomeAssistantState),
    typeof(ReturnToSpawnIncomeAssistantState));
