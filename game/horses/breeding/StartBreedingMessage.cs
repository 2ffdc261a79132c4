namespace GameCore.Gameplay.Breeding;

/// <summary>Two horses have been brought together.</summary>
internal readonly record struct StartBreedingMessage(string SpotUniqueID, string FirstParentHorseUniqueID, string SecondParentHorseUniqueID);
