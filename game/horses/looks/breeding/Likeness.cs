namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Tells whom a foal takes after.</summary>
internal static class Likeness
{
    /// <summary>One coat covers most of both.</summary>
    public static bool TakesAfter(HorseMaterialSaveData foal, HorseMaterialSaveData parent, HorsePatternTexturePool patterns) =>
        MainCoat(foal, patterns) == MainCoat(parent, patterns);

    /// <summary>They have a coat in common, be it only in their markings.</summary>
    public static bool HasTouchOf(HorseMaterialSaveData foal, HorseMaterialSaveData parent) =>
        Has(parent, foal.Texture_01UniqueID) || Has(parent, foal.Texture_02UniqueID);

    /// <summary>The id of the coat that its pattern leaves more room to.</summary>
    public static string? MainCoat(HorseMaterialSaveData horse, HorsePatternTexturePool patterns) =>
        patterns.GetAsset(horse.PatternTextureID)?.MainTexture == TextureName.Texture_1 ? horse.Texture_02UniqueID : horse.Texture_01UniqueID;

    /// <summary>Two coats by which one knows the horse from afar. For one that only shows in markings the main one counts twice.</summary>
    public static string?[] PlainCoats(HorseMaterialSaveData horse, HorsePatternTexturePool patterns) =>
        patterns.GetAsset(horse.PatternTextureID) is { IsPied: true }
            ? [horse.Texture_01UniqueID, horse.Texture_02UniqueID]
            : [MainCoat(horse, patterns), MainCoat(horse, patterns)];

    private static bool Has(HorseMaterialSaveData horse, string? coat) => coat == horse.Texture_01UniqueID || coat == horse.Texture_02UniqueID;
}
