namespace GameCore.Gameplay.Tasks;

/// <summary>A mission to run.</summary>
public sealed class TaskUnit(TaskObjective objective, ITaskTarget target)
{
    public TaskObjective Objective => objective;
    public ITaskTarget Target => target;

    /// <summary>All that it asks for was done ahead of time.</summary>
    public bool WasFoundDone { get; } = target.IsCompleted;
}
