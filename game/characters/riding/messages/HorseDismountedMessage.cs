namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player stands on their own feet again.</summary>
internal readonly record struct HorseDismountedMessage;
