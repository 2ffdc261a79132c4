/*
 * Carries level, star total and progress within the level for the level messages.
 */
namespace GameModules.LevelUpService;

internal readonly record struct PlayerLevelMessageArgs(int Level, int Stars, float Progress);
