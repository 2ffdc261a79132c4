namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player begins to get on.</summary>
public readonly record struct HorseMountMessage;
