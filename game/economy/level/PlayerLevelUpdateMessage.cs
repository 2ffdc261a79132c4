namespace GameModules.LevelUpService;

/// <summary>Stars were counted and the level is the same.</summary>
public readonly record struct PlayerLevelUpdateMessage(PlayerLevelMessageArgs Args);
