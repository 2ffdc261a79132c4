/*
 * Finds saddles by id and draws a random one that suits a coat. The draw uses TextureSaddles, not
 * the base pool's assets; a coat without an entry is logged and gets a saddle of some other coat.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class SaddlePool(Log log, SaddleAsset? defaultAsset, params IEnumerable<SaddleAsset> assets) : HorseAssetPool<SaddleAsset>(defaultAsset, assets)
{
    /// <summary>The saddles that suit each coat.</summary>
    public IReadOnlyDictionary<HorseTextureAsset, SaddleAsset[]> TextureSaddles { get; init; } = new Dictionary<HorseTextureAsset, SaddleAsset[]>();

    public SaddleAsset? GetRandomSaddleFor(HorseTextureAsset? texture, Random chance)
    {
        if (texture != null && TextureSaddles.TryGetValue(texture, out var saddles)) return Pick(saddles, chance);
        log.Error($"The SaddlePool doesn't contain an association with {texture?.AssetID} texture.");
        // The coat is rolled first, then the saddle: of two coats with 1 and 4 saddles, each coat
        // has a chance of one half.
        return TextureSaddles.Count == 0 ? null : Pick(TextureSaddles.Values.ElementAt(chance.Next(TextureSaddles.Count)), chance);
    }

    /// <summary>
    /// Next(0) returns 0, which would be out of range in an empty array.
    /// </summary>
    private static SaddleAsset? Pick(SaddleAsset[] saddles, Random chance) => saddles.Length == 0 ? null : saddles[chance.Next(saddles.Length)];
}
