namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player begins to get off.</summary>
public readonly record struct HorseDismountMessage;
