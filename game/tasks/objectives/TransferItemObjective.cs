namespace GameCore.Gameplay.Tasks;

/// <summary>Carry items.</summary>
public sealed record TransferItemObjective : CountedObjective
{
    /// <summary>Into a place that needs it, or out of one that has it.</summary>
    public TransferType TransferType { get; init; }
    
    public required ItemFilter Filter { get; init; }
    
    /// <summary>Done, too, when one of these is met at its start.</summary>
    public IReadOnlyList<IObjectiveCondition> CompleteConditions { get; init; } = [];

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<TransferItemTaskTarget>(this);
}
