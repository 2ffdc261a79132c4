namespace GameCore.Gameplay.Tasks;

/// <summary>Ends the story: it is never done.</summary>
public sealed record BlockerTaskObjective : TaskObjective
{
    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<BlockerTaskTarget>(this);
}
