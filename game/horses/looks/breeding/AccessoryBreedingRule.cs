namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class AccessoryBreedingRule
{
    /// <summary>How many new pieces join those of the parents in the draw.</summary>
    public int RandomQuality { get; init; } = 1;

    /// <summary>A foal of a rarity without a rule has no accessories.</summary>
    public IReadOnlyDictionary<Rarity, AccessoryRarityRule> RarityRules { get; init; } = new Dictionary<Rarity, AccessoryRarityRule>();
}
