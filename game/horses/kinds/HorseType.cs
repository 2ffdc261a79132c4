namespace GameCore.Gameplay.Breeding.Enums;

/// <summary>How it came to the player.</summary>
[Flags]
[StoredAs("GameCore.Gameplay.Breeding.Enums.HorseType")]
public enum HorseType { Base = 1, Mother = 2, Purchased = 4, Family = 8 }
