namespace GameCore.Gameplay.Breeding;

/// <param name="UniqueID">The key of the pen's record.</param>
/// <param name="GrowRule">How the foals grow that are born there.</param>
public sealed record BreedingSpotData(string UniqueID, GrowRuleData GrowRule);
