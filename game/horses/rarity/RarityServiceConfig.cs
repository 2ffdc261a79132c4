namespace GameCore.Gameplay.Breeding;

public sealed class RarityServiceConfig
{
    /// <summary>One for each rarity.</summary>
    public required HorseRarityData[] Rarities { get; init; }

    /// <summary>How steeply the chance falls with the distance from the parents.</summary>
    public float RarityComplexity { get; init; } = 1;

    /// <summary>How far apart two neighbouring rarities lie.</summary>
    public float RarityDistance { get; init; } = 1;
}
