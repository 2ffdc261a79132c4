namespace GameCore.Gameplay.AI.States;

/// <summary>Goes to the pump and stays there: it works by itself for whoever does.</summary>
internal sealed class PumpPumpAssistantState(
    PumpAssistantStateMachine stateMachine,
    PumpAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    public void Enter() => navigator.MoveTo(assistant.Context.InteractableArea.Object);

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        if (!assistant.Context.HasRoom) stateMachine.Enter<IdlePumpAssistantState>();
    }

    public void Exit() { }
}
