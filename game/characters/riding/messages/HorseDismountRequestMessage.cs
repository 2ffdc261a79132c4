namespace GameCore.Gameplay.Riding.Messages;

/// <summary>Somebody wants the player to get off.</summary>
internal readonly record struct HorseDismountRequestMessage;
