/*
 * Keeps pattern textures to be found by id or drawn by rarity.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorsePatternTexturePool(HorsePatternTextureAsset? defaultAsset, params IEnumerable<HorsePatternTextureAsset> assets)
    : RarityHorseAssetPool<HorsePatternTextureAsset>(defaultAsset, assets);
