namespace GameModules.GameResources;

/// <summary>Where something is seen that cannot be picked up yet.</summary>
public sealed class PlacementSight : Component
{
    /// <summary>Of the placement in which it will lie.</summary>
    public required string PlacementID { get; init; }
}
