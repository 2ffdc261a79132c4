/*
 * Carries the id of a horse that was just added and stored.
 */
namespace GameCore.Gameplay.Breeding;

public readonly record struct AddNewHorseMessage(string UniqueID);
