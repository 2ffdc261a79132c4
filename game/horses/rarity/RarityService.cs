/*
 * Draws a foal's rarity and works out its stars from both parents. CalculateRarityPercents makes
 * weights that GetRarityByPercents can draw from, and CalculateStars then takes the rarity of the
 * child.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class RarityService(RarityServiceConfig config, World world) : IRarityService
{
    private const int MaxStars = 3;

    // What each step between a parent's rarity and the child's adds to its stars, and each star of the parent.
    private const float PerStepUp = -2, PerStepDown = 0.5f, PerStar = 0.5f;

    private static readonly Rarity[] All = Enum.GetValues<Rarity>();

    /// <summary>
    /// Two entries for one rarity throw here; a missing one throws in GetRarityData.
    /// </summary>
    private readonly Dictionary<Rarity, HorseRarityData> _rarities = config.Rarities.ToDictionary(one => one.Rarity);

    public HorseRarityData GetRarityData(Rarity rarity) => _rarities[rarity];

    public Rarity GetRarityByPercents(IReadOnlyDictionary<Rarity, float> weights)
    {
        var draw = world.Chance.NextSingle() * weights.Values.Sum();
        var sum = 0f;
        foreach (var (rarity, weight) in weights)
        {
            sum += weight;
            if (draw <= sum) return rarity;
        }
        // Reached when there are no weights, or when rounding leaves the sum below the draw.
        return Rarity.Common;
    }

    public Dictionary<Rarity, float> CalculateRarityPercents(Rarity first, Rarity second)
    {
        var middle = ((int)first + (int)second) * 0.5f;
        var power = MathF.Max(config.RarityComplexity, 0) + 1;
        // With both numbers of the config at 1 the power is 2: a rarity at the middle gets 100,
        // one step away 50, two steps 20.
        return All.ToDictionary(rarity => rarity, rarity =>
            1 / (MathF.Pow(MathF.Abs((int)rarity - middle) * config.RarityDistance, power) + 1) * 100);
    }

    public int CalculateStars(Rarity firstRarity, int firstStars, Rarity secondRarity, int secondStars, Rarity childRarity)
    {
        // Two parents of the child's rarity with 1 and 2 stars give 0.5 + 1 = 1.5, rounded up to
        // 2.
        var stars = Share(firstRarity, firstStars) + Share(secondRarity, secondStars);
        return Math.Clamp((int)MathF.Ceiling(stars), 1, MaxStars);

        float Share(Rarity parent, int stars)
        {
            var steps = childRarity - parent;
            return (steps >= 0 ? PerStepUp * steps : PerStepDown * -steps) + PerStar * stars;
        }
    }
}
