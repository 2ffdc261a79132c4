namespace GameCore.Gameplay.Breeding.Enums;

public enum SpecialSpotState { None, Build, Full }
