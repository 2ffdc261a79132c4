namespace GameModules.LevelUpService;

public readonly record struct PlayerLevelUpdateBufferMessage(int AddedStars);
