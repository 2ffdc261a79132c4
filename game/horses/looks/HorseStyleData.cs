namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A look made by an author.</summary>
public sealed class HorseStyleData
{
    public string UniqueID { get; init; } = "";
    public HorseMaterialDefinition MaterialDefinition { get; init; } = new();
    public HorseMeshDefinition MeshDefinition { get; init; } = new();
    public HorseAccessoryDefinition AccessoryDefinition { get; init; } = new();
    public HorseVFXDefinition VFXDefinition { get; init; } = new();

    /// <summary>By its coat alone, since it may have another name and wear other things by now.</summary>
    public bool IsLookOf(HorseSaveData horse) =>
        horse.Material.PatternTextureID == MaterialDefinition.PatternTextureAsset?.AssetID
        && horse.Material.Texture_01UniqueID == MaterialDefinition.Texture_01Asset?.AssetID
        && horse.Material.Texture_02UniqueID == MaterialDefinition.Texture_02Asset?.AssetID;
}
