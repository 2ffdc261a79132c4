namespace GameModules.LevelUpService;

/// <summary>Stars were counted and the level has changed, up or down.</summary>
public readonly record struct PlayerLevelUpMessage(PlayerLevelMessageArgs Args);
