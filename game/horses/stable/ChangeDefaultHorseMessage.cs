namespace GameCore.Gameplay.Breeding;

/// <summary>The player rides another horse now, or none.</summary>
public readonly record struct ChangeDefaultHorseMessage(string? UniqueID);
