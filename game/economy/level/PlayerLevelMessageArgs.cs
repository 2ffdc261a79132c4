namespace GameModules.LevelUpService;

public readonly record struct PlayerLevelMessageArgs(int Level, int Stars, float Progress);
