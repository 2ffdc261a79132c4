/*
 * Ties a group of boxes to the one PlaceBuilder that builds them, and passes its event on with the
 * container itself as argument. Initialize has to run before the place is built, or OnPlaced is
 * missed.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>Boxes that are built together.</summary>
public sealed class StableHorseCollectionContainer : Component
{
    public required PlaceBuilder PlaceBuilder { get; init; }
    public required IReadOnlyList<StablePlace> StablePlaces { get; init; }

    public bool IsPlaced => PlaceBuilder.IsPlaced;

    public event Action<StableHorseCollectionContainer>? OnPlaced;

    public void Initialize()
    {
        // Unbuilt boxes are prepared too. Calling this twice would subscribe twice.
        foreach (var place in StablePlaces) place.Initialize();
        PlaceBuilder.OnPlaced += TellPlaced;
    }

    protected override void OnDestroyed() => PlaceBuilder.OnPlaced -= TellPlaced;

    private void TellPlaced(object sender, PlaceBuilderEventArgs args) => OnPlaced?.Invoke(this);
}
