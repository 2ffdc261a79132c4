namespace GameCore.UI;

/// <summary>Asks for the screen that reveals a young horse.</summary>
/// <param name="HorseID">The horse.</param>
/// <param name="Call">Runs once, when the player has taken it.</param>
/// <param name="ParentIDs">As far as they are known.</param>
public readonly record struct OpenNewHorseUIMessage(string HorseID, Action? Call = null, IReadOnlyList<string>? ParentIDs = null);
