/*
 * Gives the navigator its goal once and passes on in the same update: going home leads to waiting,
 * a pile to watching it, and no pile to a new search.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Sets off, to the pile or home.</summary>
internal sealed class MoveAlongNavMeshIncomeAssistantState(
    IncomeCollectorAssistantStateMachine stateMachine,
    IncomeCollectorAssistant collector,
    NavMeshNavigator navigator)
    : IState, IUpdateableState
{
    public void Enter() { }

    public void Update()
    {
        // Comes before the IsActive check, or an inactive collector would go back and forth with
        // the return state and never walk home.
        if (collector.IsReturningToSpawn)
        {
            navigator.MoveTo(collector.Context.SpawnPoint);
            stateMachine.Enter<WaitForIncomeAssistantState>();
        }
        else if (!collector.IsActive) stateMachine.Enter<ReturnToSpawnIncomeAssistantState>();
        else if (collector.CurrentIncomeHolder is { } pile)
        {
            navigator.MoveTo(pile.Object);
            stateMachine.Enter<CheckIncomeAmountAssistantState>();
        }
        else stateMachine.Enter<FindIncomeHolderAssistantState>();
    }

    public void Exit() { }
}
