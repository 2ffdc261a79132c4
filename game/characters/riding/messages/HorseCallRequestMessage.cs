namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player calls the horse.</summary>
public readonly record struct HorseCallRequestMessage;
