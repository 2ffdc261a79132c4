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

    /// <summary>What a horse of one of these rarities may be born with.</summary>
    public StatValue? GetRange(StatType type, IReadOnlyCollection<Rarity> rarities)
    {
        StatValue[] all = [.. StatsByRarity.Where(one => rarities.Contains(one.Key)).SelectMany(one => one.Value)
            .Where(set => set.Stats.ContainsKey(type)).Select(set => set.Stats[type])];
        return all.Length == 0 ? null : StatValue.Between(all.Min(static one => one.Lowest), all.Max(static one => one.Highest), all[0].ValueType);
    }

    public StatVisual? GetVisual(StatType type) => VisualData.GetVisual(type);
}
