namespace GameCore.Gameplay.Tasks;

/// <summary>A mission to run.</summary>
public sealed class TaskUnit(TaskObjective objective, ITaskTarget target)
{
    public TaskObjective Objective => objective;
    public ITaskTarget Target => target;
}
