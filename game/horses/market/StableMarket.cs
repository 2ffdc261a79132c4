/*
 * Works out a horse's hourly income through the stat service, and the prices of feed and horses
 * from the config's curves.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class StableMarket(StableMarketConfig config, IStatService stats) : IStableMarketService
{
    public void Initialize() { }

    public bool TryGetHorseHourlyIncome(HorseSaveData? horse, out CurrencyType currency, out float hourlyIncome)
    {
        currency = CurrencyType.None;
        hourlyIncome = 0;
        // A missing horse, rarity, stat record or income entry ends here, with None and 0.
        if (horse is not { Rarity: { } rarity, Stat: { Stats: { } known } stat } || !known.TryGetValue(StatType.PassiveIncome, out var income)) return false;
        currency = stat.CurrencyType;
        hourlyIncome = stats.GetStatValue(StatType.PassiveIncome, income.Value, rarity.Level);
        // Without a positive income the answer is false, though the currency is already set.
        return hourlyIncome > 0;
    }

    /// <summary>
    /// Level 1 costs just the base; with a growth of 1.5, level 3 costs 1.5 * 1.5 = 2.25 times
    /// that.
    /// </summary>
    public PlaceValueNumberInt GetFeedPrice(int level) => config.FeedBaseCost * Power(config.FeedGrowth, level - 1);

    /// <summary>
    /// Here the level is raised to the exponent: level 4 with 1.5 gives 8 times the base, before
    /// the rarity multiplier.
    /// </summary>
    public PlaceValueNumberInt GetHorsePrice(int level, Rarity rarity) =>
        config.SellBaseCost * config.GetRarityMultiplier(rarity) * Power(level, config.SellExponent);

    /// <summary>An endless factor would make the dearest things free.</summary>
    private static float Power(float number, float exponent) => MathF.Min(MathF.Pow(number, exponent), float.MaxValue / 1000);
}
