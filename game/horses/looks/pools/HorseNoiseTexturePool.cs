/*
 * Keeps noise textures to be found by id or drawn by rarity.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseNoiseTexturePool(HorseNoiseTextureAsset? defaultAsset, params IEnumerable<HorseNoiseTextureAsset> assets)
    : RarityHorseAssetPool<HorseNoiseTextureAsset>(defaultAsset, assets);
