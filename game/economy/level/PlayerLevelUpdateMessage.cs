namespace GameModules.LevelUpService;

/// <summary>Stars were counted and the level is the same.</summary>
internal readonly record struct PlayerLevelUpdateMessage(PlayerLevelMessageArgs Args);
