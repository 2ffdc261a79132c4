namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The horse under the player does not leap over what he holds its way against, since there is nowhere to land.</summary>
public readonly record struct HorseRefusedMessage;
