namespace GameCore.Gameplay.Breeding;

/// <summary>Draws everything that a foal is born with. The same chance gives the same foal, so the order of the draws matters.</summary>
public sealed class FoalGenerator(
    BreedingServiceConfig config,
    IRarityService rarities,
    IStatService stats,
    IStableService stable,
    HorseTexturePoolContainer textures,
    HorseMeshPoolContainer meshes,
    HorseAccessoryPool accessories,
    World world)
{
    public HorseParams Generate(HorseSaveData first, HorseSaveData second)
    {
        var look = new FoalLook(textures, meshes, accessories, config.AccessoryBreedingRule, config.RandomQuality, world.Chance);
        var luck = world.Chance.NextDouble();
        var rank = DrawRank(first.Rarity, second.Rarity);
        var gifts = DrawStats(rank.Rarity);
        var coat = look.DrawMaterial(first.Material, second.Material, rank.Rarity);
        var personal = new HorsePersonalSaveData { Name = DrawName(luck, coat.Texture_01UniqueID ?? ""), GrownStage = GrownStage.Child };
        var saddle = look.DrawMesh(coat);
        var worn = look.DrawAccessories(first.Accessory, second.Accessory, rank.Rarity);
        return new(personal, rank, gifts, coat, saddle, worn, new(), new() { LastIncomeTime = world.Clock.UtcNow });
    }

    /// <summary>One that suits the coat, and that no horse of the ranch has as long as there is another.</summary>
    private string DrawName(double luck, string coat)
    {
        var all = config.NamesPreset.FirstNames;
        var fitting = config.FittingNames.GetValueOrDefault(coat) ?? all;
        string[] taken = [.. stable.GetAllHorses().Select(static horse => horse.Personal.Name)];
        string[][] choices = [[.. fitting.Except(taken)], [.. all.Except(taken)], [.. fitting]];
        return choices.FirstOrDefault(static names => names.Length > 0) is { } names ? names[(int)(luck * names.Length)] : "";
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
