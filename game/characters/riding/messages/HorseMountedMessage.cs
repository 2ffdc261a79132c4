namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player sits in the saddle and steers the horse.</summary>
public readonly record struct HorseMountedMessage;
