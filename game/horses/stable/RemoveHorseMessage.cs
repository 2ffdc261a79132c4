namespace GameCore.Gameplay.Breeding;

public readonly record struct RemoveHorseMessage(string UniqueID);
