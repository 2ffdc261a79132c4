/*
 * Sorts traits by kind; a StatModifierData authored without a category is Flat.
 */
namespace GameCore.Gameplay.Breeding;

public enum ModifierCategory { Flat, AdditivePercent, Multiplier }
