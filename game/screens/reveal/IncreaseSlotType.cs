namespace GameCore.UI;

/// <summary>What a slot of the reveal offers: the horse as it is, with one more star, or one step rarer.</summary>
public enum IncreaseSlotType { Base, Star, Rarity }
