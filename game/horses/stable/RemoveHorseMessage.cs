/*
 * Sent after removal, when the id no longer finds a horse.
 */
namespace GameCore.Gameplay.Breeding;

internal readonly record struct RemoveHorseMessage(string UniqueID);
