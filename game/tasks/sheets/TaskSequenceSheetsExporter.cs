namespace GameCore.Gameplay.Tasks;

/// <summary>Makes a table of the missions for their authors. It takes no part in play.</summary>
public sealed class TaskSequenceSheetsExporter
{
    private static readonly string[] PlainHeaders = ["номер квесту", "_uniqueID", "_description"];

    public SheetPreset? Preset { get; init; }
    public string? TabOverride { get; init; }

    public TaskSequenceSheetPayload BuildPayload(IReadOnlyList<TaskSequence?> sequences)
    {
        List<TaskSequenceSheetRow> rows = [];
        foreach (var (sequenceIndex, sequence) in sequences.Index())
            foreach (var (objectiveIndex, objective) in (sequence?.Objectives ?? []).Index())
                if (objective != null) rows.Add(new(rows.Count + 1, sequenceIndex, objectiveIndex, objective.UniqueID, OneLine(objective.Config.Description)));
        var headers = Preset is { Headers.Count: > 0 } ? Preset.Headers.Select(header => header ?? "") : PlainHeaders;
        return new([.. headers], rows);
    }

    /// <summary>The game sends its missions nowhere. An author hands the payload to a <see cref="SheetSyncService"/> himself.</summary>
    [SuppressMessage("Performance", "CA1822", Justification = "It belongs to the tool of one group of missions.")]
    public void Export(IReadOnlyList<TaskSequence?> sequences) { }

    private static string OneLine(string text) => text.Replace("\r\n", " ").Replace('\n', ' ').Replace('\r', ' ').Trim();
}
