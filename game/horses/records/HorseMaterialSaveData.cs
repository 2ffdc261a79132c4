/*
 * Stores which pictures make up a coat and how each is laid on. The pattern has only an id; the
 * other six pictures have an id and a property object. PictureID reaches the ids by number, so
 * that code can loop over them instead of naming each field.
 */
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

    /// <summary>
    /// Must match the cases of PictureID, whose numbers run from 0 to 6.
    /// </summary>
    internal const int Pictures = 7;

    /// <summary>The ids one after the other, in the order above.</summary>
    internal ref string? PictureID(int number)
    {
        // Returns the field itself, not its value: assigning to PictureID(3) changes
        // NoiseTexture_01UniqueID.
        switch (number)
        {
            case 0: return ref PatternTextureID;
            case 1: return ref Texture_01UniqueID;
            case 2: return ref Texture_02UniqueID;
            case 3: return ref NoiseTexture_01UniqueID;
            case 4: return ref NoiseTexture_02UniqueID;
            case 5: return ref NoiseSubTexture_01UniqueID;
            case 6: return ref NoiseSubTexture_02UniqueID;
            default: throw new ArgumentOutOfRangeException(nameof(number));
        }
    }
}
