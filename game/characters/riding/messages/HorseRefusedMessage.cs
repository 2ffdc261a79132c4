namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The horse under the player goes no further, though he holds its way, which is 1 long.</summary>
public readonly record struct HorseRefusedMessage(Vector3 Way);
