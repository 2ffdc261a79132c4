namespace GameCore.Gameplay.Tasks;

/// <summary>All missions of the game in their order. A mission's number is its place in the flat list.</summary>
public sealed class TaskSequenceGroup
{
    public IReadOnlyList<TaskSequence?> Sequences { get; init; } = [];

    public TaskSequenceSheetsExporter SheetsExporter { get; init; } = new();
    public TaskSequenceSheetsImporter SheetsImporter { get; init; } = new();

    public IReadOnlyList<TaskObjective> GetObjectives()
    {
        List<TaskObjective> all = [];
        foreach (var sequence in Sequences) all.AddRange(sequence?.Objectives ?? []);
        return all;
    }
}
