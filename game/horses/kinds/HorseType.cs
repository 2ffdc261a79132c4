namespace GameCore.Gameplay.Breeding.Enums;

[Flags]
[StoredAs("GameCore.Gameplay.Breeding.Enums.HorseType")]
public enum HorseType { Base = 1, Mother = 2, Purchased = 4 }
