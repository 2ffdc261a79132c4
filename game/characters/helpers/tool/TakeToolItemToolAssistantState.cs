/*
 * Sends the tool assistant to a spawner for TargetPlace, which must be set, and waits until his
 * hands hold a fitting tool. The spawner is chosen once, on entering.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Fetches the tool, unless somebody else mends the place meanwhile.</summary>
internal sealed class TakeToolItemToolAssistantState(
    ToolAssistantStateMachine stateMachine,
    ToolAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    public void Enter()
    {
        // The spawner is looked up again here, and without one he goes back to searching.
        if (assistant.Context.FindSpawner(assistant.TargetPlace!) is { } spawner) navigator.MoveTo(spawner.InteractableArea.Object);
        else stateMachine.Enter<FindWorkplaceToolAssistantState>();
    }

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        var target = assistant.TargetPlace!;
        // Both outcomes lead to the searching state: with the tool in hand it sends him to mend,
        // and after a repair by others it chooses anew.
        if (!target.Place.IsBroken || assistant.HasToolFor(target)) stateMachine.Enter<FindWorkplaceToolAssistantState>();
    }

    public void Exit() { }
}
