namespace GameCore.Gameplay.Breeding;

public readonly record struct GrowUpHorseMessage(string UniqueID);
