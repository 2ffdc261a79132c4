/*
 * Removes each listed place from the road and completes in the same call; an empty list just lets
 * the chain go on.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Closes places to the horses on a road.</summary>
internal sealed class RemoveSplineDestinationInteractionBehavior : InteractionBehaviorBase
{
    public required SplineRoad TargetSplineRoad { get; init; }
    public IReadOnlyList<ActorInteractablePlace> Places { get; init; } = [];

    public override void StartInteraction()
    {
        foreach (var place in Places) TargetSplineRoad.RemoveSplineDestination(place);
        CompleteInteraction();
    }
}
