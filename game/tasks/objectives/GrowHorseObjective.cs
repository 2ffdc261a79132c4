/*
 * Names the area for growing by its ID, and has the factory make a GrowHorseTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Raise foals.</summary>
public sealed record GrowHorseObjective : CountedObjective
{
    public required string GrowInteractableAreaID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<GrowHorseTaskTarget>(this);
}
