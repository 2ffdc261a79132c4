/*
 * Tells that a horse has reached a later stage, already stored.
 */
namespace GameCore.Gameplay.Breeding;

internal readonly record struct GrowUpHorseMessage(string UniqueID);
