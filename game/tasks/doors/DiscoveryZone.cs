namespace GameCore.Gameplay.Tasks;

/// <summary>A zone that a mission asks the player to find.</summary>
public sealed class DiscoveryZone : Component
{
    public required string UniqueID { get; init; }
    public required InteractableArea InteractableArea { get; init; }
}
