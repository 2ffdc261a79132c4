namespace GameCore.Gameplay.Advertisement;

/// <summary>The pony's place has just been built.</summary>
internal readonly record struct ShowPonyButtonMessage;
