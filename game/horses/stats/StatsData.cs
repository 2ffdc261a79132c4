namespace GameCore.Gameplay.Breeding;

/// <summary>The sets of stats that horses of each rarity are born with.</summary>
public sealed class StatsData
{
    public StatVisualData VisualData { get; init; } = new();
    public IReadOnlyDictionary<Rarity, StatData[]> StatsByRarity { get; init; } = new Dictionary<Rarity, StatData[]>();

    public StatData? GetRandomStat(Rarity rarity, Random chance) =>
        StatsByRarity.TryGetValue(rarity, out var sets) && sets.Length > 0 ? sets[chance.Next(sets.Length)] : null;

    public StatVisual? GetVisual(StatType type) => VisualData.GetVisual(type);
}
