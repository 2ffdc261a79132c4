namespace GameCore.Gameplay.Breeding.Enums;

public enum StatType { Luck, Speed, PassiveIncome }
