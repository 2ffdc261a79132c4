/*
 * Pairs a gender with an optional sprite, compared by value.
 */
namespace GameCore.Gameplay.Breeding;

public sealed record HorseGenderData(Gender Gender, Sprite? Sprite = null);
