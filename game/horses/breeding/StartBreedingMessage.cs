namespace GameCore.Gameplay.Breeding;

/// <summary>Two horses have been brought together.</summary>
public readonly record struct StartBreedingMessage(string SpotUniqueID, string FirstParentHorseUniqueID, string SecondParentHorseUniqueID);
