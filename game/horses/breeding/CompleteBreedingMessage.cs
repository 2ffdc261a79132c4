namespace GameCore.Gameplay.Breeding;

/// <summary>Two horses have had a foal.</summary>
public readonly record struct CompleteBreedingMessage(string SpotUniqueID, string HorseUniqueID);
