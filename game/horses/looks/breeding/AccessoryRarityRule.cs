namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What a foal keeps of all accessories that it could have.</summary>
/// <param name="MaxCount">At most so many.</param>
/// <param name="BaseDropChance">For the first one, in percent.</param>
/// <param name="DropChanceDecay">The share of the chance that is left for each further one.</param>
public readonly record struct AccessoryRarityRule(int MaxCount, float BaseDropChance, float DropChanceDecay);
