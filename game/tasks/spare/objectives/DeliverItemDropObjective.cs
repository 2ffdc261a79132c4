/*
 * Holds the item filter and the destination's ID, and hands itself to the factory to get a
 * DeliverItemDropTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Bring one place what it asks for.</summary>
internal sealed record DeliverItemDropObjective : TaskObjective
{
    public required ItemFilter AllowedItems { get; init; }
    public required string DestinationHolderID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<DeliverItemDropTaskTarget>(this);
}
