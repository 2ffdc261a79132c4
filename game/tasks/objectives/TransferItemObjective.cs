namespace GameCore.Gameplay.Tasks;

/// <summary>Carry items or pour liquids, which are counted in litres.</summary>
public sealed record TransferItemObjective : CountedObjective
{
    public TransferItemType TransferItemType { get; init; }

    /// <summary>Into a place that needs it, or out of one that has it.</summary>
    public TransferType TransferType { get; init; }

    public required ItemFilter Filter { get; init; }

    /// <summary>The only handover that counts, where several take the same.</summary>
    public string? TransferID { get; init; }

    /// <summary>The repair that a tool is fetched for. By then the place has broken down.</summary>
    public string? RepairID { get; init; }

    /// <summary>Done, too, when one of these is met at its start.</summary>
    public IReadOnlyList<IObjectiveCondition> CompleteConditions { get; init; } = [];

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => TransferItemType == TransferItemType.Item
        ? factory.CreateTarget<TransferItemTaskTarget>(this) : factory.CreateTarget<TransferLiquidTaskTarget>(this);
}
