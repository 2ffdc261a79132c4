namespace GameCore.Gameplay.Breeding;

/// <summary>Is not there if a place is not built when it starts.</summary>
public sealed class BuildStateChacker(PlaceBuilder placeBuilder) : Component
{
    protected override void OnStarted()
    {
        if (!placeBuilder.IsPlaced) Object.Active = false;
    }
}
