namespace GameCore.Gameplay.Tasks;

/// <summary>The missions as a table.</summary>
public sealed record TaskSequenceSheetPayload(string[] Headers, List<TaskSequenceSheetRow> Rows);

/// <param name="QuestNumber">Counts from 1 through all sequences; the two indexes count from 0.</param>
public sealed record TaskSequenceSheetRow(int QuestNumber, int SequenceIndex, int ObjectiveIndex, string UniqueID, string Description);
