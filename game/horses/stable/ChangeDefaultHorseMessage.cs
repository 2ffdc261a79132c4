namespace GameCore.Gameplay.Breeding;

/// <summary>The player rides another horse now, or none.</summary>
internal readonly record struct ChangeDefaultHorseMessage(string? UniqueID);
