/*
 * Wraps a chain so that it starts, completes and is interrupted like a single step.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>A whole chain as one step.</summary>
public sealed class FunctionInteractionBehavior : InteractionBehaviorBase
{
    private Action? _complete;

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
        // Subscribed before the start, in case the chain completes inside that call.
        Operations.OnCompleted += _complete ??= CompleteInteraction;
        Operations.StartExecution();
    }

    /// <summary>
    /// Left in place, the handler would be added again at the next start and complete the step
    /// twice.
    /// </summary>
    public override void DoCompleteInteraction() => Operations.OnCompleted -= _complete;

    public override void InterruptInteraction()
    {
        // Unhooked first, so that stopping cannot pass for completion.
        Operations.OnCompleted -= _complete;
        Operations.StopExecution();
    }
}
