namespace GameModules.TaskSystem;

public sealed class TaskSequence
{
    public IReadOnlyList<TaskObjective> Objectives { get; init; } = [];
}
