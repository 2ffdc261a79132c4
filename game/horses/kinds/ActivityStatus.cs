/*
 * Numbered by position, so Stable is 0 and the default.
 */
namespace GameCore.Gameplay.Breeding.Enums;

[StoredAs("GameCore.Gameplay.Breeding.Enums.ActivityStatus")]
public enum ActivityStatus { Stable, Riding, Breeding }
