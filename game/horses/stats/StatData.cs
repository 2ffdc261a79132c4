namespace GameCore.Gameplay.Breeding;

/// <summary>One set of stats that a horse may be born with.</summary>
public sealed class StatData
{
    public IReadOnlyDictionary<StatType, StatValue> Stats { get; init; } = new Dictionary<StatType, StatValue>();

    /// <summary>The stats of a new horse, or the best that one could get.</summary>
    public SerializableDictionary<StatType, HorseStat> ToHorseStats(bool isCeil, Random chance)
    {
        SerializableDictionary<StatType, HorseStat> stats = new();
        foreach (var (type, value) in Stats)
            stats.Add(type, new HorseStat { StatType = type, ValueType = value.ValueType, Value = isCeil ? value.Highest : value.Draw(chance) });
        return stats;
    }
}
