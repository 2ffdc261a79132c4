namespace GameCore.Gameplay.Tasks;

/// <summary>Work at a spot for as long as it takes.</summary>
public sealed record InteractObjective : CountedObjective
{
    public required string InteractAreaID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<InteractTaskTarget>(this);
}
