namespace GameCore;

/// <summary>Which version of a new horse is looked at.</summary>
public enum NewHorseType { Default, Star, Rarity }
