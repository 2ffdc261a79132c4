namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>
/// Draws the look of a foal from its parents and, the rarer it is, from rarer pieces. The first coat is always one that is plain to see on a
/// parent; the second may be new.
/// </summary>
internal sealed class FoalLook(
    HorseTexturePoolContainer textures,
    HorseMeshPoolContainer meshes,
    HorseAccessoryPool accessories,
    AccessoryBreedingRule rule,
    int randomQuality,
    Random chance)
{
    private const float Percent = 100;

    private static readonly AccessoryReferenceComparer Alike = new();

    public HorseMaterialSaveData DrawMaterial(HorseMaterialSaveData first, HorseMaterialSaveData second, Rarity rarity)
    {
        var patterns = textures.PatternTexturePool;
        var foal = new HorseMaterialSaveData { Texture_01UniqueID = Pick([.. Likeness.PlainCoats(first, patterns), .. Likeness.PlainCoats(second, patterns)]) };
        List<string?> coats = [first.Texture_01UniqueID, first.Texture_02UniqueID, second.Texture_01UniqueID, second.Texture_02UniqueID];
        for (var i = 0; i < randomQuality; i++) coats.Add(textures.TexturePool.GetRandomAssetByRarity(rarity, chance)?.AssetID);
        foal.Texture_02UniqueID = Pick(coats);
        foal.PatternTextureID = patterns.GetRandomAssetByRarity(rarity, chance)?.AssetID;
        return foal;
    }

    /// <summary>A saddle that suits the coat which covers more of the foal.</summary>
    public HorseMeshSaveData DrawMesh(HorseMaterialSaveData foal)
    {
        var coat = textures.TexturePool.GetAsset(Likeness.MainCoat(foal, textures.PatternTexturePool));
        return new() { SaddleMeshID = meshes.SaddlePool.GetRandomSaddleFor(coat, chance)?.AssetID };
    }

    public HorseAccessorySaveData DrawAccessories(HorseAccessorySaveData first, HorseAccessorySaveData second, Rarity rarity)
    {
        var foal = new HorseAccessorySaveData();
        var rarityRule = rule.RarityRules.GetValueOrDefault(rarity);
        var sources = Sources(first, second, rarity);
        for (var i = 0; i < sources.Count && foal.Accessories.Count < rarityRule.MaxCount; i++)
            if (chance.NextSingle() * Percent < rarityRule.BaseDropChance * MathF.Pow(rarityRule.DropChanceDecay, i))
                HorseAccessoryDefinition.Transfer([sources[i]], foal.Accessories);
        return foal;
    }

    /// <summary>Everything that it could have, without what it would have twice.</summary>
    private List<HorseAccessoryReference> Sources(HorseAccessorySaveData first, HorseAccessorySaveData second, Rarity rarity)
    {
        List<HorseAccessoryReference> all = [];
        HorseAccessoryDefinition.Transfer(first.Accessories, all, accessories);
        HorseAccessoryDefinition.Transfer(second.Accessories, all, accessories);
        for (var i = 0; i < rule.RandomQuality; i++)
            if (accessories.GetRandomAssetByRarity(rarity, chance) is { AttachmentPresets: { Length: > 0 } places } asset)
            {
                var (bone, position, rotation) = places[chance.Next(places.Length)];
                all.Add(new(asset, bone, position, rotation));
            }
        return [.. all.Distinct(Alike)];
    }

    private string? Pick(List<string?> ids) => ids[chance.Next(ids.Count)];
}
