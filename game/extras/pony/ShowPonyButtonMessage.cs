namespace GameCore.Gameplay.Advertisement;

/// <summary>The pony's place has just been built.</summary>
public readonly record struct ShowPonyButtonMessage;
