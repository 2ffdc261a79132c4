/*
 * Passes each question on to the table that holds the answer, with world.Chance for random draws.
 * Only the value at a level is worked out here: a base of 10 with an increment of 0.5 is 12 at
 * level 4.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class StatService(StatsData stats, ModifiersData modifiers, UpgradesData upgrades, World world) : IStatService
{
    public void Initialize() { }

    /// <summary>A stat that no table raises stays as the horse was born with it.</summary>
    public float GetStatValue(StatType type, float baseValue, int level) => (upgrades.GetUpgrade(type)?.Increment ?? 0) * level + baseValue;

    public StatData? GetRandomStat(Rarity rarity) => stats.GetRandomStat(rarity, world.Chance);

    /// <summary>
    /// Looks at birth values of all rarities, without levels; null if no set has the stat.
    /// </summary>
    public float? GetBest(StatType type) => stats.GetBest(type);

    public StatModifierData? GetModifierOrDefault(string? id) => modifiers.GetModifierOrDefault(id);

    public StatModifierData? GetRandomModifier(Rarity rarity) => modifiers.GetRandomModifier(rarity, world.Chance);

    public StatVisual? GetVisual(StatType type) => stats.GetVisual(type);
}
