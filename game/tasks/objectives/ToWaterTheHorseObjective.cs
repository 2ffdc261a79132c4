/*
 * Describes a mission counted by tracked keys, for which the factory makes a
 * ToWaterTheHorseTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Let a horse drink.</summary>
public sealed record ToWaterTheHorseObjective : TrackedObjective
{
    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<ToWaterTheHorseTaskTarget>(this);
}
