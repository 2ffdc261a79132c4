namespace GameCore.Gameplay.Advertisement;

/// <summary>The player has decided whether he keeps his skip tokens.</summary>
internal readonly record struct KeptTokensMessage;
