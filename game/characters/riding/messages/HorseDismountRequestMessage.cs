namespace GameCore.Gameplay.Riding.Messages;

/// <summary>Somebody wants the player to get off.</summary>
public readonly record struct HorseDismountRequestMessage;
