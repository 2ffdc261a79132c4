/*
 * Fixed rules handed to the breeding and growing services as ready configurations. Static fields
 * are filled from top to bottom, so the accessory rule and the growth rule have to stand above the
 * configurations that read them, or these would receive null.
 */
using Content.Tables;

namespace Content.Horses;

/// <summary>What foals inherit, and how they grow.</summary>
public static class Foals
{
    private const int StageSeconds = 60;
    private const float FirstAccessoryChance = 60, AccessoryDecay = 0.7f;

    /// <summary>
    /// Three stages of 60 seconds add up to 180 seconds until a foal is grown; the last stage has
    /// no length because nothing follows it.
    /// </summary>
    public static readonly GrowRuleData GrowRule = new(
        "grow_rule_default",
        new(GrownStage.Growing_0, StageSeconds),
        new(GrownStage.Growing_1, StageSeconds),
        new(GrownStage.Growing_2, StageSeconds),
        new(GrownStage.Grown, 0));

    /// <summary>A common foal wears nothing, and each step of rarity allows one piece more.</summary>
    private static readonly AccessoryBreedingRule Accessories = new()
    {
        RandomQuality = 1,
        RarityRules = Enum.GetValues<Rarity>().ToDictionary(
            static rarity => rarity,
            static rarity => new AccessoryRarityRule(MaxCount: (int)rarity, FirstAccessoryChance, AccessoryDecay)),
    };

    public static readonly BreedingServiceConfig Breeding = new()
    {
        TutorialObjective = "ranch_OBJ_breedHorse_breed_01",
        AccessoryBreedingRule = Accessories,
        NamesPreset = Names.Horses,
        FittingNames = HorsePieces.FittingNames,
    };

    public static readonly GrowingServiceConfig Growing = new() { TutorialObjective = "ranch_OBJ_growHorse_grow_01", GrowRules = new(GrowRule) };
}
