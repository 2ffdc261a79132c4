/*
 * Drops the pile and marks the collector as homeward bound on entry; the next update hands over to
 * the state that starts the walk.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Gives up collecting.</summary>
internal sealed class ReturnToSpawnIncomeAssistantState(
    IncomeCollectorAssistantStateMachine stateMachine,
    IncomeCollectorAssistant collector)
    : IState, IUpdateableState
{
    public void Enter()
    {
        collector.CurrentIncomeHolder = null;
        collector.IsReturningToSpawn = true;
    }

    public void Update() => stateMachine.Enter<MoveAlongNavMeshIncomeAssistantState>();

    public void Exit() { }
}
