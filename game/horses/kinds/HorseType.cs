namespace GameCore.Gameplay.Breeding.Enums;

/// <summary>How it came to the player. One who is expected has been bought, and has not come yet.</summary>
[Flags]
[StoredAs("GameCore.Gameplay.Breeding.Enums.HorseType")]
public enum HorseType { Base = 1, Mother = 2, Purchased = 4, Family = 8, Expected = 16 }
