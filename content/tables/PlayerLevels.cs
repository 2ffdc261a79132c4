namespace Content.Tables;

/// <summary>Up to how many stars each level of the player lasts, and what he is told when he reaches it.</summary>
public static class PlayerLevels
{
    private static readonly TableLine[] Rows = [.. Table.Read("levels.tsv")];

    public static LevelUpData All { get; } = new()
    {
        Levels = [.. Rows.Select(row => new LevelUpData.LevelData(row.Number("level"), row.Number("stars")))],
    };

    public static Dictionary<int, string> Praises { get; } = Rows.ToDictionary(row => row.Number("level"), row => row["praise"]);
}
