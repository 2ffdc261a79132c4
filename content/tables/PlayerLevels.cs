using System.Globalization;

namespace Content.Tables;

/// <summary>Up to how many stars each level of the player lasts.</summary>
public static class PlayerLevels
{
    public static LevelUpData All { get; } = new()
    {
        Levels = [.. Table.Read("levels.tsv").Select(cells => new LevelUpData.LevelData(Number(cells[0]), Number(cells[1])))],
    };

    private static int Number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
