/*
 * Numbered by position; a name put in between shifts those after it.
 */
namespace GameCore.Gameplay.Breeding.Enums;

[StoredAs("GameCore.Gameplay.Breeding.Enums.StatType")]
public enum StatType { Luck, Speed, PassiveIncome }
