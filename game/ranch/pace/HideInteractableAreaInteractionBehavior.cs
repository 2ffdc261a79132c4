/*
 * Hides an area when its turn comes, and completes without waiting for Hide to play out.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class HideInteractableAreaInteractionBehavior : InteractionBehaviorBase
{
    public required InteractableArea InteractableArea { get; init; }
    public bool IsHideByDefault { get; init; }
    public bool IsImmediately { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        // The area is then hidden from initialisation on, before the step has ever run.
        if (IsHideByDefault) InteractableArea.HideImmediately();
    }

    public override void StartInteraction()
    {
        if (IsImmediately) InteractableArea.HideImmediately();
        else InteractableArea.Hide();
        CompleteInteraction();
    }
}
