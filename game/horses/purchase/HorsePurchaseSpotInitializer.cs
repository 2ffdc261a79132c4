namespace GameCore.Gameplay.Breeding;

/// <summary>Opens every horse spot in its part of the scene.</summary>
public sealed class HorsePurchaseSpotInitializer : Component
{
    public void Initialize()
    {
        foreach (var spot in Object.All<HorsePurchaseSpot>()) spot.Initialize();
    }
}
