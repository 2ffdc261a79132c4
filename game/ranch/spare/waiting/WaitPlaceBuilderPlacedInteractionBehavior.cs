/*
 * Holds the chain until a builder is placed at the required level or above.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until a place has been built, or built up to a level.</summary>
internal sealed class WaitPlaceBuilderPlacedInteractionBehavior : WaitingInteractionBehavior
{
    public required IPlaceBuilder TargetPlaceBuilder { get; init; }

    public int RequiredLevel { get; init; } = 1;

    protected override bool IsMet() => TargetPlaceBuilder.IsPlaced && TargetPlaceBuilder.Level >= RequiredLevel;

    protected override void Listen() => TargetPlaceBuilder.OnPlaced += Placed;

    protected override void StopListening() => TargetPlaceBuilder.OnPlaced -= Placed;

    private void Placed(object sender, PlaceBuilderEventArgs args)
    {
        // Decides by the level the event carries instead of asking IsMet; with RequiredLevel 2, an
        // event for level 1 leaves it waiting.
        if (args.UpgradeLevel >= RequiredLevel) Finish();
    }
}
