/*
 * Makes StablesHorseSpotManager give out boxes again and refresh the occupied ones.
 */
namespace GameCore.Gameplay.Breeding;

internal readonly record struct WelcomeHorseMessage(string UniqueID);
