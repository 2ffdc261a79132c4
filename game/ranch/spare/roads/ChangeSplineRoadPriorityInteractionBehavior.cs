/*
 * Passes each rule's priority to the road and completes in the same call.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Changes the order of the places on a road.</summary>
internal sealed class ChangeSplineRoadPriorityInteractionBehavior : InteractionBehaviorBase
{
    public readonly record struct PriorityChangeRule(ActorInteractablePlace Place, int Priority);

    public required SplineRoad TargetSplineRoad { get; init; }
    public IReadOnlyList<PriorityChangeRule> ChangeRules { get; init; } = [];

    public override void StartInteraction()
    {
        // Rules are applied in list order, so for a place listed twice the later call comes last.
        // An empty list changes nothing and still completes.
        foreach (var (place, priority) in ChangeRules) TargetSplineRoad.ChangeSplineDestinationPriority(place, priority);
        CompleteInteraction();
    }
}
