/*
 * Finds the gain per level of a stat; without an entry it is null, which StatService counts as
 * zero.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class UpgradesData
{
    public IReadOnlyDictionary<StatType, StatUpgrade> Upgrades { get; init; } = new Dictionary<StatType, StatUpgrade>();

    public StatUpgrade? GetUpgrade(StatType type) => Upgrades.GetValueOrDefault(type);
}
