/*
 * Shows a progress bar, at Initialize if it is shown by default, and again whenever the step runs.
 * The chain goes on at once, without waiting for the bar to appear.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class ShowInteractionProgressBarWUIInteractionBehavior : InteractionBehaviorBase
{
    public required InteractionProgressBarWUI ProgressBar { get; init; }
    public bool IsShownByDefault { get; init; }
    public bool IsImmediately { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        if (IsShownByDefault) ProgressBar.ShowImmediately();
    }

    public override void StartInteraction()
    {
        if (IsImmediately) ProgressBar.ShowImmediately();
        else ProgressBar.Show();
        CompleteInteraction();
    }
}
