/*
 * Flat is 0, and so what an unset value means.
 */
namespace GameCore.Gameplay.Breeding.Enums;

[StoredAs("GameCore.Gameplay.Breeding.Enums.StatValueType")]
public enum StatValueType { Flat, Percent }
