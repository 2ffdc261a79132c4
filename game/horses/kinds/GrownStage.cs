namespace GameCore.Gameplay.Breeding.Enums;

/// <summary>A horse only ever moves on to a larger value.</summary>
[StoredAs("GameCore.Gameplay.Breeding.Enums.GrownStage")]
public enum GrownStage { None = 0, Child = 1, Growing_0 = 100, Growing_1 = 101, Growing_2 = 102, Grown = 200, Adult = 300 }
