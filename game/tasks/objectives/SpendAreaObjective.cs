/*
 * Lists the places to be paid for, and has the factory make one SpendAreaTaskTarget for all of
 * them.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Pay for one or more places.</summary>
public sealed record SpendAreaObjective : TaskObjective
{
    public required SpendAreaData[] SpendAreaDatas { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<SpendAreaTaskTarget>(this);
}
