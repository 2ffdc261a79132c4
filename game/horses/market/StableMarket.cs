namespace GameCore.Gameplay.Breeding;

internal sealed class StableMarket(StableMarketConfig config, IStatService stats) : IStableMarketService
{
    public void Initialize() { }

    public bool TryGetHorseHourlyIncome(HorseSaveData? horse, out CurrencyType currency, out float hourlyIncome)
    {
        currency = CurrencyType.None;
        hourlyIncome = 0;
        if (horse is not { Rarity: { } rarity, Stat: { Stats: { } known } stat } || !known.TryGetValue(StatType.PassiveIncome, out var income)) return false;
        currency = stat.CurrencyType;
        hourlyIncome = stats.GetStatValue(StatType.PassiveIncome, income.Value, rarity.Level);
        return hourlyIncome > 0;
    }

    public PlaceValueNumberInt GetFeedPrice(int level) => config.FeedBaseCost * MathF.Pow(config.FeedGrowth, level - 1);

    public PlaceValueNumberInt GetHorsePrice(int level, Rarity rarity) =>
        config.SellBaseCost * config.GetRarityMultiplier(rarity) * MathF.Pow(level, config.SellExponent);
}
