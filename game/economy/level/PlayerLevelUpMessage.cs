namespace GameModules.LevelUpService;

/// <summary>Stars were counted and the level has changed, up or down.</summary>
internal readonly record struct PlayerLevelUpMessage(PlayerLevelMessageArgs Args);
