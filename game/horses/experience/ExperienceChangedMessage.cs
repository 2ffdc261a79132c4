namespace GameCore.Gameplay.Breeding;

public readonly record struct ExperienceChangedMessage(string HorseID, int AddedLevel, long AddedExperience);
