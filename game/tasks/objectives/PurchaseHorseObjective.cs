/*
 * Names the purchase spot by its ID, and has the factory make a PurchaseHorseTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Choose a horse.</summary>
public sealed record PurchaseHorseObjective : CountedObjective
{
    public required string PurchaseSpotID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<PurchaseHorseTaskTarget>(this);
}
