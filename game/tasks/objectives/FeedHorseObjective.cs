/*
 * Names the feeding area by its ID, and has the factory make a FeedHorseTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Feed horses in the stables.</summary>
public sealed record FeedHorseObjective : CountedObjective
{
    public required string FeedInteractableAreaID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<FeedHorseTaskTarget>(this);
}
