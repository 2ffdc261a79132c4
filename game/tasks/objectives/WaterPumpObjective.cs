/*
 * Names the pump by its ID, and has the factory make a WaterPumpTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Pump water.</summary>
public sealed record WaterPumpObjective : CountedObjective
{
    public required string WaterPumpID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<WaterPumpTaskTarget>(this);
}
