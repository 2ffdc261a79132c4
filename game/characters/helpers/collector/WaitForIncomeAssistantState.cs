namespace GameCore.Gameplay.AI.States;

/// <summary>Walks home and stays there, until a pile has something.</summary>
internal sealed class WaitForIncomeAssistantState(
    IncomeCollectorAssistantStateMachine stateMachine,
    IncomeCollectorAssistant collector)
    : IState, IUpdateableState
{
    public void Enter() { }

    public void Update()
    {
        collector.SetGait();
        if (collector.TryChoosePile()) stateMachine.Enter<MoveAlongNavMeshIncomeAssistantState>();
    }

    public void Exit() { }
}
