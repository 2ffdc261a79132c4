namespace GameCore.UI;

/// <summary>Opens the stables screen at this horse, or at the first one.</summary>
public readonly record struct OpenStablesUIMessage(string? HorseID = null);
