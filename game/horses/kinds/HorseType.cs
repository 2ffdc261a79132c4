namespace GameCore.Gameplay.Breeding.Enums;

[Flags]
public enum HorseType { Base = 1, Mother = 2, Purchased = 4 }
