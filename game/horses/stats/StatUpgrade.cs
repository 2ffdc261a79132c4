namespace GameCore.Gameplay.Breeding;

/// <summary>What a horse gains with each level.</summary>
public sealed record StatUpgrade(float Increment);
