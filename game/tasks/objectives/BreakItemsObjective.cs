namespace GameCore.Gameplay.Tasks;

/// <summary>Clear away everything that belongs together. The amount is what the group holds, for scenes in which it is not there to be counted.</summary>
public sealed record BreakItemsObjective : CountedObjective
{
    public required BreakableGroupData BreakableGroupData { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<BreakableGroupTaskTarget>(this);
}
