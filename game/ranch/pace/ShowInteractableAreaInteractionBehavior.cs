/*
 * Shows an area when its turn comes, and completes without waiting for Show to play out.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class ShowInteractableAreaInteractionBehavior : InteractionBehaviorBase
{
    public required InteractableArea InteractableArea { get; init; }
    public bool IsShownByDefault { get; init; }
    public bool IsImmediately { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        // The area is then visible from initialisation on, before the step has ever run.
        if (IsShownByDefault) InteractableArea.ShowImmediately();
    }

    public override void StartInteraction()
    {
        if (IsImmediately) InteractableArea.ShowImmediately();
        else InteractableArea.Show();
        CompleteInteraction();
    }
}
