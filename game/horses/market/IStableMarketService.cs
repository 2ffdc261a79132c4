namespace GameCore.Gameplay.Breeding;

public interface IStableMarketService
{
    void Initialize();

    /// <summary>Whether the horse earns anything, and in which currency.</summary>
    bool TryGetHorseHourlyIncome(HorseSaveData? horse, out CurrencyType currency, out float hourlyIncome);

    PlaceValueNumberInt GetFeedPrice(int level);
    PlaceValueNumberInt GetHorsePrice(int level, Rarity rarity);
}
