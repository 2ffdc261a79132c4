namespace GameCore.Gameplay.AI.States;

/// <summary>Brings it there, and stays until the hands are empty or the shelf is full.</summary>
internal sealed class MoveToHolderCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    public override void Enter() => Navigator.MoveTo(Carrier.TargetHolder!.InteractableArea.Object);

    public override void Update()
    {
        base.Update();
        if (!Carrier.TargetHolder!.IsInNeed || !Carrier.HasMatchFor(Carrier.TargetHolder)) Search();
    }
}
