namespace GameCore.Gameplay.Breeding.Enums;

public enum Rarity { Common, Uncommon, Rare, Epic, Legendary }
