namespace GameCore.Gameplay.Breeding;

/// <summary>Draws everything that a foal is born with. The same chance gives the same foal, so the order of the draws matters.</summary>
public sealed class FoalGenerator(
    BreedingServiceConfig config,
    IRarityService rarities,
    IStatService stats,
    HorseTexturePoolContainer textures,
    HorseMeshPoolContainer meshes,
    HorseAccessoryPool accessories,
    World world)
{
    public HorseParams Generate(HorseSaveData first, HorseSaveData second)
    {
        var look = new FoalLook(textures, meshes, accessories, config.AccessoryBreedingRule, config.RandomQuality, world.Chance);
        var personal = new HorsePersonalSaveData
        {
            Name = NameGenerator.GenerateFirstName(config.NamesPreset, world.Chance) ?? "",
            GrownStage = GrownStage.Child,
        };
        var rank = DrawRank(first.Rarity, second.Rarity);
        var gifts = DrawStats(rank.Rarity);
        var coat = look.DrawMaterial(first.Material, second.Material, rank.Rarity);
        personal.Name = Fitting(personal.Name, coat.Texture_01UniqueID ?? "");
        var saddle = look.DrawMesh(coat);
        var worn = look.DrawAccessories(first.Accessory, second.Accessory, rank.Rarity);
        return new(personal, rank, gifts, coat, saddle, worn, new(), new() { LastIncomeTime = world.Clock.UtcNow });
    }

    /// <summary>The name that was drawn, or one that stands for it where a coat has its own names.</summary>
    private string Fitting(string name, string coat)
    {
        if (!config.FittingNames.TryGetValue(coat, out var names) || names.Contains(name)) return name;
        return names[name.Sum(static letter => letter) % names.Length]; // without another draw
    }

    private HorseRaritySaveData DrawRank(HorseRaritySaveData first, HorseRaritySaveData second)
    {
        var rarity = rarities.GetRarityByPercents(rarities.CalculateRarityPercents(first.Rarity, second.Rarity));
        return new() { Rarity = rarity, Stars = rarities.CalculateStars(first.Rarity, first.Stars, second.Rarity, second.Stars, rarity) };
    }

    /// <summary>What the tables lack for a rarity, the foal goes without.</summary>
    private HorseStatSaveData DrawStats(Rarity rarity)
    {
        var foal = new HorseStatSaveData { Stats = stats.GetRandomStat(rarity)?.ToHorseStats(isCeil: false, world.Chance) ?? new() };
        for (var step = 0; step < config.ModifierStepsCount; step++)
            if (stats.GetRandomModifier(config.ModifierLowestRarity + step * config.ModifierRarityStep) is { } trait) foal.Modifiers.Add(trait.UniqueID);
        return foal;
    }
}
