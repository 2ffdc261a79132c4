namespace GameCore.Gameplay.Breeding;

/// <summary>The sets of stats that horses of each rarity are born with.</summary>
public sealed class StatsData
{
    public StatVisualData VisualData { get; init; } = new();
    /// <summary>A set that an author names twice is not drawn more often.</summary>
    public IReadOnlyDictionary<Rarity, StatData[]> StatsByRarity
    {
        get;
        init => field = value.ToDictionary(one => one.Key, one => one.Value.Distinct().ToArray());
    } = new Dictionary<Rarity, StatData[]>();

    public StatData? GetRandomStat(Rarity rarity, Random chance) =>
        StatsByRarity.TryGetValue(rarity, out var sets) && sets.Length > 0 ? sets[chance.Next(sets.Length)] : null;

    /// <summary>The most that any horse may be born with.</summary>
    public float? GetBest(StatType type) =>
        StatsByRarity.Values.SelectMany(static sets => sets).Max(set => set.Stats.TryGetValue(type, out var value) ? value.Highest : (float?)null);

    public StatVisual? GetVisual(StatType type) => VisualData.GetVisual(type);
}
