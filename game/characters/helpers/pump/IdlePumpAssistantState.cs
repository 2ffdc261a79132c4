/*
 * Sends the helper to his default location on entry, and in each update asks the context for a
 * trough with room; as soon as there is one, the pumping state takes over.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Rests while all troughs are full.</summary>
internal sealed class IdlePumpAssistantState(
    PumpAssistantStateMachine stateMachine,
    PumpAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    public void Enter() => navigator.RestAt(assistant.Context.DefaultLocation);

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        if (assistant.Context.HasRoom) stateMachine.Enter<PumpPumpAssistantState>();
    }

    public void Exit() { }
}
