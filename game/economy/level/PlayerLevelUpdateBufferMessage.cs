/*
 * Tells how many stars have just entered the buffer, not yet counted.
 */
namespace GameModules.LevelUpService;

internal readonly record struct PlayerLevelUpdateBufferMessage(int AddedStars);
