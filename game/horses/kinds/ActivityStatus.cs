namespace GameCore.Gameplay.Breeding.Enums;

public enum ActivityStatus { Stable, Riding, Breeding }
