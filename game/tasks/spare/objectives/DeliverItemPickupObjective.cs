/*
 * Carries the same two settings as DeliverItemDropObjective, but has the factory make a
 * DeliverItemPickupTaskTarget from them.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Fetch what one place asks for.</summary>
internal sealed record DeliverItemPickupObjective : TaskObjective
{
    public required ItemFilter AllowedItems { get; init; }
    public required string DestinationHolderID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<DeliverItemPickupTaskTarget>(this);
}
