namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player stands on their own feet again.</summary>
public readonly record struct HorseDismountedMessage;
