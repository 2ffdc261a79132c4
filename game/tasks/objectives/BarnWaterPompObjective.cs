/*
 * Describes a mission counted by tracked keys, for which the factory makes a
 * BarnWaterPumpTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Draw water in the barn.</summary>
public sealed record BarnWaterPompObjective : TrackedObjective
{
    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<BarnWaterPumpTaskTarget>(this);
}
