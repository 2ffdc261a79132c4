/*
 * Names the zone to be found by its ID, and has the factory make a DiscoverZoneTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Find a place.</summary>
public sealed record DiscoverZoneObjective : CountedObjective
{
    public required string DiscoveryZoneID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<DiscoverZoneTaskTarget>(this);
}
