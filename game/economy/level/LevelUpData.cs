namespace GameModules.LevelUpService;

/// <summary>The levels by their stars, in ascending order.</summary>
public sealed class LevelUpData
{
    public required IReadOnlyList<LevelData> Levels { get; init; }

    /// <summary>The row of a number of stars. Whoever has more than the table knows stays at the top level.</summary>
    public LevelData GetDataByStars(int stars)
    {
        foreach (var row in Levels)
            if (row.MaxStars > stars) return row;
        return Levels[^1];
    }

    public LevelData? GetDataByLevelOrDefault(int level)
    {
        foreach (var row in Levels)
            if (row.Level == level) return row;
        return null;
    }

    /// <summary>The player has <paramref name="Level"/> while the stars are fewer than <paramref name="MaxStars"/>.</summary>
    public sealed record LevelData(int Level, int MaxStars);
}
