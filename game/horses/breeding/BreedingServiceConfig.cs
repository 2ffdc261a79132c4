namespace GameCore.Gameplay.Breeding;

public sealed class BreedingServiceConfig
{
    /// <summary>The id of the mission that teaches breeding.</summary>
    public string? TutorialObjective { get; init; }

    public int BreedingDurationSeconds { get; init; } = 25;

    /// <summary>How many new coats join those of the parents in the draw for the second one.</summary>
    public int RandomQuality { get; init; } = 1;

    public AccessoryBreedingRule AccessoryBreedingRule { get; init; } = new();
    public required NameGeneratorPreset NamesPreset { get; init; }

    /// <summary>The names that suit a coat, by its id. Every name suits a coat that is not listed.</summary>
    public IReadOnlyDictionary<string, string[]> FittingNames { get; init; } = new Dictionary<string, string[]>();

    /// <summary>The rarity of a foal's first trait.</summary>
    public Rarity ModifierLowestRarity { get; init; } = Rarity.Rare;

    public int ModifierRarityStep { get; init; } = 1;

    /// <summary>How many traits a foal is born with. Its own rarity says which of them are unlocked.</summary>
    public int ModifierStepsCount { get; init; } = 3;
}
