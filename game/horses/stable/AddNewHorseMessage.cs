namespace GameCore.Gameplay.Breeding;

internal readonly record struct AddNewHorseMessage(string UniqueID);
