namespace GameCore.UI;

/// <summary>Asks for the screen on which two parents are chosen.</summary>
/// <param name="BreedingSpotID">Where they are to meet; null for the first pen that is free.</param>
/// <param name="HorseID">Who is chosen already.</param>
internal readonly record struct OpenBreedingMessage(string? BreedingSpotID = null, string? HorseID = null);
