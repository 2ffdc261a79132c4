namespace GameCore.Gameplay.Breeding.Enums;

public enum StatValueType { Flat, Percent }
