/*
 * None is 0, which a field never set holds.
 */
namespace GameCore.Gameplay.Breeding.Enums;

[StoredAs("GameCore.Gameplay.Breeding.Enums.SpecialSpotState")]
public enum SpecialSpotState { None, Build, Full }
