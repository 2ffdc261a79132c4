namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The horse under the player goes no further, though he holds its way.</summary>
public readonly record struct HorseRefusedMessage(Refusal Why);
