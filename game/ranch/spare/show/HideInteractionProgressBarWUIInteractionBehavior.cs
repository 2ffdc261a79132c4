/*
 * Hides a progress bar as a step of a chain, and on request already when the place is initialized.
 */
namespace GameCore.Gameplay.Interactable;

internal sealed class HideInteractionProgressBarWUIInteractionBehavior : InteractionBehaviorBase
{
    public required InteractionProgressBarWUI ProgressBar { get; init; }
    public bool IsHideByDefault { get; init; }
    public bool IsImmediately { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        if (IsHideByDefault) ProgressBar.HideImmediately();
    }

    public override void StartInteraction()
    {
        if (IsImmediately) ProgressBar.HideImmediately();
        else ProgressBar.Hide();
        // Completes without waiting for Hide, so the next step may begin before the bar is gone.
        CompleteInteraction();
    }
}
