namespace Content.Tables;

/// <summary>Up to how many stars each level of the player lasts.</summary>
public static class PlayerLevels
{
    public static LevelUpData All { get; } = new()
    {
        Levels = [.. Table.Read("levels.tsv").Select(row => new LevelUpData.LevelData(row.Number("level"), row.Number("stars")))],
    };
}
