namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player begins to get off.</summary>
internal readonly record struct HorseDismountMessage;
