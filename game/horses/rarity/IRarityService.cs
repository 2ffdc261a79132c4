namespace GameCore.Gameplay.Breeding;

/// <summary>Chance and its rules: how rare a foal is and how many stars it gets.</summary>
public interface IRarityService
{
    HorseRarityData GetRarityData(Rarity rarity);

    /// <summary>Draws one by its weight. The weights need not add up to anything.</summary>
    Rarity GetRarityByPercents(IReadOnlyDictionary<Rarity, float> weights);

    Dictionary<Rarity, float> CalculateRarityPercents(Rarity first, Rarity second);

    int CalculateStars(Rarity firstRarity, int firstStars, Rarity secondRarity, int secondStars, Rarity childRarity);
}
