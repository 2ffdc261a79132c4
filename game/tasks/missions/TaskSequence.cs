/*
 * Holds one ordered run of missions, which TaskSequenceGroup joins into its flat list.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TaskSequence
{
    public IReadOnlyList<TaskObjective> Objectives { get; init; } = [];
}
