/*
 * Sends the tool assistant to TargetPlace, which must be set, and keeps him there while it is
 * broken and he holds its tool. It only watches and mends nothing itself.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Goes to the broken place, and stays until it works again.</summary>
internal sealed class MoveToWorkplaceToolAssistantState(
    ToolAssistantStateMachine stateMachine,
    ToolAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    public void Enter() => navigator.MoveTo(assistant.TargetPlace!.InteractableArea.Object);

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        var target = assistant.TargetPlace!;
        // If the tool is gone but the place still broken, TargetPlace stays, and the searching
        // state can send him for another.
        if (!target.Place.IsBroken || !assistant.HasToolFor(target)) stateMachine.Enter<FindWorkplaceToolAssistantState>();
    }

    public void Exit() { }
}
