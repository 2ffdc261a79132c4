namespace GameCore.Gameplay.AI.States;

/// <summary>Gets rid of what no shelf takes any more, so that his arms are free for what is wanted.</summary>
internal sealed class MoveToTrashCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    public override void Enter()
    {
        if (Carrier.Context.FindTrash() is { } trash) Navigator.MoveTo(trash.InteractableArea.Object);
        else Search();
    }

    public override void Update()
    {
        base.Update();
        if (Hands.IsEmpty) Search();
    }
}
