namespace GameCore.Gameplay.Interactable;

/// <summary>What a place of this level earns with each guest.</summary>
public readonly record struct IncomeUpgrade(int Level, PlaceValueNumberInt Income);
