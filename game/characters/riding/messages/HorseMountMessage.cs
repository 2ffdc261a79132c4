namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player begins to get on.</summary>
internal readonly record struct HorseMountMessage;
