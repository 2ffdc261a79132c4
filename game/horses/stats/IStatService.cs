/*
 * Answers questions about the stats and traits of horses; nullable results are null when the
 * tables hold nothing that fits.
 */
namespace GameCore.Gameplay.Breeding;

public interface IStatService
{
    void Initialize();
    float GetStatValue(StatType type, float baseValue, int level);
    StatData? GetRandomStat(Rarity rarity);
    float? GetBest(StatType type);
    StatModifierData? GetModifierOrDefault(string? id);
    StatModifierData? GetRandomModifier(Rarity rarity);
    StatVisual? GetVisual(StatType type);
}
