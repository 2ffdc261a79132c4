namespace GameModules.LevelUpService;

/// <summary>One star is to fly from here to the display, and to be counted when it lands.</summary>
internal readonly record struct OnStarUIVisualizeMessage(Vector3 Position);
