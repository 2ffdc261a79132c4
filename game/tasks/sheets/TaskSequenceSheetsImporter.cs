namespace GameCore.Gameplay.Tasks;

/// <summary>Names the sheet in which authors change the missions. It takes no part in play.</summary>
public sealed class TaskSequenceSheetsImporter
{
    public SheetPreset? Preset { get; init; }
    public string? TabOverride { get; init; }

    /// <summary>The game's missions are the ones that it was built with, so nothing changes them here.</summary>
    [SuppressMessage("Performance", "CA1822", Justification = "It belongs to the tool of one group of missions.")]
    public void Import(IReadOnlyList<TaskSequence?> sequences) { }
}
