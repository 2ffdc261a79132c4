/*
 * Passes straight on in its first update: with a pile chosen the collector sets off, otherwise,
 * being inactive or finding none, it goes home.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Chooses a pile, or gives up.</summary>
internal sealed class FindIncomeHolderAssistantState(
    IncomeCollectorAssistantStateMachine stateMachine,
    IncomeCollectorAssistant collector)
    : IState, IUpdateableState
{
    public void Enter() { }

    public void Update()
    {
        if (collector.TryChoosePile()) stateMachine.Enter<MoveAlongNavMeshIncomeAssistantState>();
        else stateMachine.Enter<ReturnToSpawnIncomeAssistantState>();
    }

    public void Exit() { }
}
