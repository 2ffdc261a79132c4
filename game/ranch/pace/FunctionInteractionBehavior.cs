namespace GameCore.Gameplay.Interactable;

/// <summary>A whole chain as one step.</summary>
public sealed class FunctionInteractionBehavior : InteractionBehaviorBase
{
    public InteractionChain Operations { get; init; } = new();

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        Operations.Initialize(place);
    }

    public override void Dispose()
    {
        Operations.Dispose();
        base.Dispose();
    }

    public override void StartInteraction()
    {
        Operations.OnCompleted += CompleteInteraction;
        Operations.StartExecution();
    }

    public override void DoCompleteInteraction() => Operations.OnCompleted -= CompleteInteraction;

    public override void InterruptInteraction()
    {
        Operations.OnCompleted -= CompleteInteraction;
        Operations.StopExecution();
    }
}
