namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player has chosen whether the horse comes along by itself.</summary>
public readonly record struct HorseFollowChangedMessage(bool IsFollowEnabled);
