/*
 * Holds the numbers behind StableMarket's prices; the base costs must be given, the rest have
 * defaults.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class StableMarketConfig
{
    public required PlaceValueNumberInt FeedBaseCost { get; init; }
    /// <summary>
    /// Multiplies the feed price once per level above the first.
    /// </summary>
    public float FeedGrowth { get; init; } = 1.5f;
    public required PlaceValueNumberInt SellBaseCost { get; init; }
    /// <summary>
    /// At 1 the horse price would rise evenly with the level; above 1 it rises ever faster.
    /// </summary>
    public float SellExponent { get; init; } = 1.5f;
    public IReadOnlyDictionary<Rarity, float> RarityMultipliers { get; init; } = new Dictionary<Rarity, float>();

    /// <summary>A rarity without one sells for nothing.</summary>
    public float GetRarityMultiplier(Rarity rarity) => RarityMultipliers.GetValueOrDefault(rarity);
}
