namespace GameCore.Gameplay.Breeding;

/// <summary>The coat: ids of its pictures, each with its numbers.</summary>
[StoredAs("GameCore.Gameplay.Breeding.HorseMaterialSaveData")]
public class HorseMaterialSaveData
{
    public string? PatternTextureID;
    public string? Texture_01UniqueID;
    public HorseTextureProperty Texture_01Property = new();
    public string? Texture_02UniqueID;
    public HorseTextureProperty Texture_02Property = new();
    public string? NoiseTexture_01UniqueID;
    public HorseNoiseTextureProperty NoiseTexture_01Property = new();
    public string? NoiseTexture_02UniqueID;
    public HorseNoiseTextureProperty NoiseTexture_02Property = new();
    public string? NoiseSubTexture_01UniqueID;
    public HorseNoiseSubTextureProperty NoiseSubTexture_01Property = new();
    public string? NoiseSubTexture_02UniqueID;
    public HorseNoiseSubTextureProperty NoiseSubTexture_02Property = new();
}
