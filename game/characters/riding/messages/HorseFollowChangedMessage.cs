namespace GameCore.Gameplay.Riding.Messages;

/// <summary>The player has chosen whether the horse comes along by itself.</summary>
internal readonly record struct HorseFollowChangedMessage(bool IsFollowEnabled);
