/*
 * Keeps a coat as seven pictures and six sets of numbers, and moves it between its saved form, its
 * live form and a Material. The pictures sit in one array behind typed properties, so whole coats
 * can be copied by index, and the numbers travel through the Numbers struct, which is built alike
 * from either form. Loading looks ids up in the pools, saving turns assets back into ids.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A coat: what <see cref="HorseMaterialSaveData"/> stores, with the pictures themselves in place of their ids.</summary>
public sealed class HorseMaterialDefinition
{
    /// <summary>
    /// The order of the slots must match PictureID in HorseMaterialSaveData, because saving copies
    /// index by index while loading goes by name. Swapping two slots here alone would store ids
    /// under the wrong pictures.
    /// </summary>
    private readonly BaseHorseTextureAsset?[] _pictures = new BaseHorseTextureAsset?[HorseMaterialSaveData.Pictures];

    /// <summary>
    /// The casts hold because each setter admits only the type of its slot, and copies between
    /// definitions keep slots in place. An empty slot reads as null.
    /// </summary>
    public HorsePatternTextureAsset? PatternTextureAsset { get => (HorsePatternTextureAsset?)_pictures[0]; set => _pictures[0] = value; }
    public HorseTextureAsset? Texture_01Asset { get => (HorseTextureAsset?)_pictures[1]; set => _pictures[1] = value; }
    public HorseTextureAsset? Texture_02Asset { get => (HorseTextureAsset?)_pictures[2]; set => _pictures[2] = value; }
    public HorseNoiseTextureAsset? NoiseTexture_01Asset { get => (HorseNoiseTextureAsset?)_pictures[3]; set => _pictures[3] = value; }
    public HorseNoiseTextureAsset? NoiseTexture_02Asset { get => (HorseNoiseTextureAsset?)_pictures[4]; set => _pictures[4] = value; }
    public HorseNoiseTextureAsset? NoiseSubTexture_01Asset { get => (HorseNoiseTextureAsset?)_pictures[5]; set => _pictures[5] = value; }
    public HorseNoiseTextureAsset? NoiseSubTexture_02Asset { get => (HorseNoiseTextureAsset?)_pictures[6]; set => _pictures[6] = value; }

    public HorseTextureProperty Texture_01Property { get; init; } = new();
    public HorseTextureProperty Texture_02Property { get; init; } = new();
    public HorseNoiseTextureProperty NoiseTexture_01Property { get; init; } = new();
    public HorseNoiseTextureProperty NoiseTexture_02Property { get; init; } = new();
    public HorseNoiseSubTextureProperty NoiseSubTexture_01Property { get; init; } = new();
    public HorseNoiseSubTextureProperty NoiseSubTexture_02Property { get; init; } = new();

    /// <summary>From 0 to 1, and always the same for the same coat: no two horses are built alike or stand about alike.</summary>
    public float Character
    {
        get
        {
            const uint Prime = 16777619; // stirs each letter into all bits
            // Without any ids the sum stays 7, and 7 >> 8 is 0, so a coat with no pattern and no
            // coat textures has Character 0.
            var sum = 7u;
            // Noises and numbers do not count, so changing them leaves the character alone. The
            // order matters: the same two coats swapped are read as another sequence of letters.
            foreach (var id in (ReadOnlySpan<string?>)[PatternTextureAsset?.AssetID, Texture_01Asset?.AssetID, Texture_02Asset?.AssetID])
                foreach (var letter in id ?? "") sum = (sum ^ letter) * Prime;
            // Dropping the low eight bits leaves 24, which a float holds exactly, so the result
            // stays below 1. If the only id is "A" (65), 7 ^ 65 is 70, times Prime is 1174433330,
            // shifted it is 4587630, and the quotient is about 0.273.
            return (sum >> 8) / (float)(1 << 24);
        }
    }

    public static void Transfer(HorseMaterialSaveData from, HorseMaterialDefinition to, HorseTexturePoolContainer pools)
    {
        to.PatternTextureAsset = pools.PatternTexturePool.GetAsset(from.PatternTextureID);
        to.Texture_01Asset = pools.TexturePool.GetAsset(from.Texture_01UniqueID);
        to.Texture_02Asset = pools.TexturePool.GetAsset(from.Texture_02UniqueID);
        // Main and sub noises all come from the one noise pool.
        to.NoiseTexture_01Asset = pools.NoiseTexturePool.GetAsset(from.NoiseTexture_01UniqueID);
        to.NoiseTexture_02Asset = pools.NoiseTexturePool.GetAsset(from.NoiseTexture_02UniqueID);
        to.NoiseSubTexture_01Asset = pools.NoiseTexturePool.GetAsset(from.NoiseSubTexture_01UniqueID);
        to.NoiseSubTexture_02Asset = pools.NoiseTexturePool.GetAsset(from.NoiseSubTexture_02UniqueID);
        NumbersOf(from).CopyTo(NumbersOf(to));
    }

    public static void Transfer(HorseMaterialDefinition from, HorseMaterialSaveData to)
    {
        // PictureID returns a reference into the save, so it can be assigned to. An empty slot
        // writes null over the id that was there.
        for (var i = 0; i < from._pictures.Length; i++) to.PictureID(i) = from._pictures[i]?.AssetID;
        NumbersOf(from).CopyTo(NumbersOf(to));
    }

    public static void Transfer(HorseMaterialSaveData from, HorseMaterialSaveData to)
    {
        for (var i = 0; i < HorseMaterialSaveData.Pictures; i++) to.PictureID(i) = from.PictureID(i);
        NumbersOf(from).CopyTo(NumbersOf(to));
    }

    public static void Transfer(HorseMaterialDefinition from, HorseMaterialDefinition to)
    {
        // Only the slots are copied; both coats then point to the same assets.
        from._pictures.CopyTo(to._pictures);
        NumbersOf(from).CopyTo(NumbersOf(to));
    }

    /// <summary>Writes the coat into a material. What it lacks reads as neutral there.</summary>
    /// <param name="names">Of the material's values, in the order of <see cref="MaterialValue"/>.</param>
    public static void Transfer(HorseMaterialDefinition from, Material to, string[] names)
    {
        // A missing picture is written as null rather than skipped, so a material that is used
        // again does not keep the picture of the coat before.
        to.Set(names[(int)MaterialValue.PatternTex], from.PatternTextureAsset?.Texture);
        // Each call passes the position of a block's first name, and the helpers count on from
        // there. MaterialValue and the names must therefore keep each block together, in the order
        // in which its helper writes.
        SetCoat((int)MaterialValue.Coat1Tex, from.Texture_01Asset, from.Texture_01Property);
        SetCoat((int)MaterialValue.Coat2Tex, from.Texture_02Asset, from.Texture_02Property);
        SetNoise((int)MaterialValue.Noise1Tex, from.NoiseTexture_01Asset, from.NoiseTexture_01Property);
        SetNoise((int)MaterialValue.Noise2Tex, from.NoiseTexture_02Asset, from.NoiseTexture_02Property);
        SetSubNoise((int)MaterialValue.Noise1SubTex, from.NoiseSubTexture_01Asset, from.NoiseSubTexture_01Property);
        SetSubNoise((int)MaterialValue.Noise2SubTex, from.NoiseSubTexture_02Asset, from.NoiseSubTexture_02Property);

        // Takes four names in a row: picture, alpha, rim colour and rim power. The two noise
        // helpers take three each.
        void SetCoat(int at, HorseTextureAsset? asset, HorseTextureProperty property)
        {
            to.Set(names[at], asset?.Texture);
            to.Set(names[at + 1], property.Alpha);
            to[names[at + 2]] = (Color)property.RimColor;
            to.Set(names[at + 3], property.RimPower);
        }

        void SetNoise(int at, HorseNoiseTextureAsset? asset, HorseNoiseTextureProperty property)
        {
            to.Set(names[at], asset?.Texture);
            to[names[at + 1]] = (Color)property.NoiseColor;
            to.Set(names[at + 2], property.NoisePower);
        }

        void SetSubNoise(int at, HorseNoiseTextureAsset? asset, HorseNoiseSubTextureProperty property)
        {
            to.Set(names[at], asset?.Texture);
            // Zeros follow the tiling, and the scrolling below, to fill up the wider value that
            // the indexer takes.
            to[names[at + 1]] = new(property.Tiling, 0, 0);
            to[names[at + 2]] = new(property.ScrollingUV, 0, 0);
        }
    }

    /// <summary>
    /// Gathers the coat's own property objects, not copies of them, which is what lets CopyTo write
    /// through to the coat.
    /// </summary>
    private static Numbers NumbersOf(HorseMaterialSaveData coat) => new(coat.Texture_01Property, coat.Texture_02Property,
        coat.NoiseTexture_01Property, coat.NoiseTexture_02Property, coat.NoiseSubTexture_01Property, coat.NoiseSubTexture_02Property);

    private static Numbers NumbersOf(HorseMaterialDefinition coat) => new(coat.Texture_01Property, coat.Texture_02Property,
        coat.NoiseTexture_01Property, coat.NoiseTexture_02Property, coat.NoiseSubTexture_01Property, coat.NoiseSubTexture_02Property);

    /// <summary>What goes with the pictures, and looks the same in stored and authored coats.</summary>
    private readonly record struct Numbers(
        HorseTextureProperty First,
        HorseTextureProperty Second,
        HorseNoiseTextureProperty FirstNoise,
        HorseNoiseTextureProperty SecondNoise,
        HorseNoiseSubTextureProperty FirstSubNoise,
        HorseNoiseSubTextureProperty SecondSubNoise)
    {
        /// <summary>
        /// Fills the other side's objects through Set instead of replacing them. A further set of
        /// numbers has to be added here and in both NumbersOf methods, or transfers between coats
        /// would leave it behind.
        /// </summary>
        public void CopyTo(Numbers other)
        {
            other.First.Set(First);
            other.Second.Set(Second);
            other.FirstNoise.Set(FirstNoise);
            other.SecondNoise.Set(SecondNoise);
            other.FirstSubNoise.Set(FirstSubNoise);
            other.SecondSubNoise.Set(SecondSubNoise);
        }
    }
}
