namespace GameCore.Gameplay.Interactable;

/// <summary>Opens places to the horses on a road. One that is open already stays as it is.</summary>
internal sealed class AddSplineDestinationInteractionBehavior : InteractionBehaviorBase
{
    public required SplineRoad TargetSplineRoad { get; init; }
    public IReadOnlyList<SplineDestination> Destinations { get; init; } = [];

    public override void StartInteraction()
    {
        foreach (var destination in Destinations) TargetSplineRoad.AddSplineDestination(destination.Place, destination);
        CompleteInteraction();
    }
}
