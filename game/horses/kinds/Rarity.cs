/*
 * Ordered from Common (0) to Legendary (4), so values compare by rank.
 */
namespace GameCore.Gameplay.Breeding.Enums;

[StoredAs("GameCore.Gameplay.Breeding.Enums.Rarity")]
public enum Rarity { Common, Uncommon, Rare, Epic, Legendary }
